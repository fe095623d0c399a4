/*
 * Shows one guide, chosen by the id in the route: its header, tips, behaviors and articles.
 * ResourceGuideScreen only reads the id; Page loads the guide and chooses between spinner, guide
 * and retry notice; Guide lays out the loaded data.
 */
import { StyleSheet, View } from 'react-native';
import type { ResourceGuide } from '@/data/resource/guideMapper';
import { InlineSpinner } from '@/design/InlineSpinner';
import { NothingHere } from '@/design/NothingHere';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useParams } from '@/navigation/hooks';
import { ScrollView } from '@/platform/ScrollView';
import { ResourceGuideCards } from '../parts/ResourceGuideCards';
import { ResourceGuideHeader } from '../parts/ResourceGuideHeader';
import { guideTarget } from '../parts/resourceTarget';
import { ResourceGuideArticles } from './ResourceGuideArticles';
import { ResourceGuideBehaviors } from './ResourceGuideBehaviors';
import { useResourceGuide } from './ResourceGuideHooks';

/** The guide to a learning difference. It has two routes: one in the resources, one above other tabs. */
export function ResourceGuideScreen() {
  const { id = '' } = useParams<'ResourceGuideScreen'>();
  // The new key also discards all state below it, such as which tips and behaviors were open in
  // the previous guide.
  return <Page key={id} id={id} />; // the key makes another guide start at its top
}

function Page({ id }: { id: string }) {
  const { ltd, loading, refetch, scrolling } = useResourceGuide(id);
  if (loading) return <InlineSpinner show debugName="Resource guide" spinnerBackgroundColor={PAPER} />;
  // A failed request and an answer without a guide end up the same here: ltd is undefined, and the
  // notice offers to load again.
  return (
    <ScrollView {...scrolling} style={styles.page} contentContainerStyle={styles.content}>
      <Padding />
      {ltd ? <Guide {...ltd} /> : <NothingHere text="Unable to load LTD" onRetry={refetch} />}
    </ScrollView>
  );
}
/**
 * Page may use this although it stands above, since it reads it only when it renders. The styles
 * below read it while the module loads, so it has to stay before them.
 */
const PAPER = 'colorBackgroundPageCreamLite';

/**
 * Gets the guide's fields as props. In the last block, flatMap drops links that have no article:
 * three links of which one lacks it give two cards.
 */
const Guide = ({ id, title, description, hero_img, tips, behaviors, diveDeeperLinks }: ResourceGuide) => (
  <>
    <ResourceGuideHeader title={title} body={description} id={id} target={guideTarget({ id, title })}>
      <View style={styles.picture}>
        <SvgUri uri={hero_img} width="100%" height="100%" />
      </View>
    </ResourceGuideHeader>
    <View style={styles.part}>
      <ResourceGuideCards cards={tips}>
        <Text role="heading" size={5} bold>
          Tips for daily routines:
        </Text>
      </ResourceGuideCards>
    </View>
    <ResourceGuideBehaviors behaviors={behaviors} />
    <ResourceGuideArticles articles={diveDeeperLinks.flatMap(({ article }) => article ?? [])} />
  </>
);

/**
 * The picture is half as high as it is wide, up to 250: a width of 360 gives 180.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme[PAPER] },
  content: { paddingBottom: theme.sizeSpacer6 },
  /** The same size as the picture, to keep its room while it loads. */
  picture: { aspectRatio: 2, maxHeight: 250, borderRadius: 4, overflow: 'hidden' },
  part: { paddingTop: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4 },
});
