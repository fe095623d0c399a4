/*
 * Draws everything that stands above the rows of a group's list, from the picture down to the
 * filter. Membership is read once from `is_user_subscribed`: it picks the title block and decides
 * between related topics for non-members and the filter for members. The pinned items are handed
 * in by the screen, which holds the rows back until they are known.
 */
import { StyleSheet, View } from 'react-native';
import { FilterModule } from '@/cards/filter/FilterModule';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { useSvg } from '@/design/SvgFromUrl';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { SvgMarkup } from '@/platform/SvgMarkup';
import { PinnedResourcesModule } from '../pinned/PinnedResourcesModule';
import type { PinnedItem } from '../pinned/usePinnedResources';
import { RelatedTopics } from '../RelatedTopics';
import { NonMemberGroupHeader } from './NonMemberGroupHeader';
import { OneGroupHeader } from './OneGroupHeader';

/** The head of a group's list. Its parts are siblings, so that `CallToAction` can measure its position in the list. */
export function GroupHeader({ group, pinned }: { group: BasicGroup; pinned: PinnedItem[] }) {
  const isMember = group.is_user_subscribed;
  // This picks a component type. When the user joins or leaves, React finds another type here and
  // mounts the other header afresh, so state such as an unfolded description isn't carried over.
  const Header = isMember ? OneGroupHeader : NonMemberGroupHeader;
  return (
    <View style={styles.header}>
      <Padding />
      <Hero image={group.hero_img} />
      <Header group={group} />
      <PinnedResourcesModule items={pinned} />
      {!isMember && <RelatedTopics topics={group.topics} />}
      <TableDivider divider="triangle" tintColor="colorBackgroundPageCreamLite" waveBackgroundColor={PEACH} />
      {isMember && (
        <View style={styles.sort}>
          <FilterModule id={group.id} />
        </View>
      )}
    </View>
  );
}

/**
 * A key of `theme`, not a colour: the dividers take the key itself, and `styles` looks it up when
 * the module loads, so this has to stay above `styles`.
 */
const PEACH = 'colorBackgroundHighPeachTint';

/** Takes its room before the picture has loaded, so that nothing moves. */
function Hero({ image }: { image: string }) {
  // With neither markup nor a load under way, the box is left out and only the wave remains. While
  // loading, the box is empty but has its full size: at a width of 360, the `aspectRatio` of 2
  // reserves a height of 180.
  const { svgXml, svgLoading } = useSvg(image);
  return (
    <>
      {(svgXml || svgLoading) && (
        <View style={styles.hero}>{svgXml && <SvgMarkup xml={svgXml} width="100%" height="100%" />}</View>
      )}
      <TableDivider divider="wave" tintColor={PEACH} waveBackgroundColor="colorBackgroundPageCreamLite" />
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: theme[PEACH], marginBottom: theme.sizeSpacer4 },
  sort: {
    paddingTop: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  hero: { aspectRatio: 2, backgroundColor: theme.colorBackgroundPageCreamLite },
});
