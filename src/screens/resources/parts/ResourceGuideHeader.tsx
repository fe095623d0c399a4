/*
 * Draws the top of a resource page: the caller's picture, the title, the text and a share button,
 * closed off by a wave. It is used by the guides and by Behavior Coach, which differ in the
 * picture and in the target they share.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShareLink } from '@/cards/actions/useShareLink';
import { Icon } from '@/design/Icon';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { ResourceTarget } from './resourceTarget';

const INVITATION =
  'Check out this useful resource in the Joriva app, a community app for parents and caregivers of children with learning, attention and behavior challenges.';

/**
 * `target` says what is shared and is required, while `id` serves only as the resource_id that
 * goes along with the share.
 */
type Props = { title: string; body: string; id?: string; target: ResourceTarget; children: ReactNode };

/** What a page of the resources is about, below its picture, and the way to send it to somebody. */
export function ResourceGuideHeader({ body, children, title, id, target }: Props) {
  const shareLink = useShareLink();
  // Passes three separate things: what to share, the words that go with it, and the details of
  // where it was shared from.
  const onShare = () =>
    shareLink(target, { title, invitation: INVITATION }, { resource_id: id, unit_name: 'resources_tab' });
  // The wave joins two colours: the peach of the block above it and the cream that both pages use
  // as their background. Changing either one means changing the wave too, or a seam shows.
  return (
    <View>
      <View style={styles.top}>
        {children}
        <Text role="heading" aria-level={1} size={7} bold alignment="center">
          {title}
        </Text>
        <Text size={3} style={styles.body}>
          {body}
        </Text>
        <Touchable role="button" aria-label="Share" hitSlop={12} onPress={onShare} style={styles.share}>
          <Text size={2} bold>
            Share
          </Text>
          <Icon icon_style="share" width={16} height={16} tint={theme.colorForegroundDarkblue} />
        </Touchable>
      </View>
      <TableDivider
        divider="wave"
        tintColor="colorBackgroundPageCreamLite"
        waveBackgroundColor="colorBackgroundHighPeachTint"
      />
    </View>
  );
}

const OVERSCROLL = 500; // keeps the colour above the page when it is pulled down

/**
 * The margin of -500 and the padding of 500 cancel out, so the picture stays in place while the
 * peach extends above it. They have to change together, which is why both use the constant.
 */
const styles = StyleSheet.create({
  top: {
    gap: theme.sizeSpacer4,
    marginTop: -OVERSCROLL,
    paddingTop: OVERSCROLL,
    paddingHorizontal: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundHighPeachTint,
  },
  body: { lineHeight: 26 },
  share: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: theme.sizeSpacer2 },
});
