import { StyleSheet, View } from 'react-native';
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import { ArrowLink } from '@/design/ArrowLink';
import { Card } from '@/design/Card';
import { Icon } from '@/design/Icon';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { FeedActions } from '../useSharedFeedHooks';

export const CARD_WIDTH = 310;

export type AnnouncementActions = Pick<FeedActions, 'onPressAnnouncement' | 'onCloseAnnouncement'>;
type Props = AnnouncementActions & { announcement: UserAnnouncement; odd: boolean };

const actions = [
  { name: 'escape', label: 'Scrub to dismiss' },
  { name: 'activate', label: 'Double tap to open link' },
];

/** A short notice with a link. Closed ones never come back. */
export function Announcement({ announcement, odd, onPressAnnouncement, onCloseAnnouncement }: Props) {
  const { title, body, cta_caption, hero_img } = announcement;
  const onPress = () => onPressAnnouncement(announcement);
  const onClose = () => onCloseAnnouncement(announcement);
  return (
    <View
      accessible
      role="article"
      accessibilityLabel={`${title} ${body ?? ''}`}
      accessibilityHint={`${cta_caption}, link,`}
      accessibilityActions={actions}
      onAccessibilityTap={onPress}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'activate' ? onPress() : onClose())}
    >
      <Card
        cardBackgroundColor={odd ? 'colorStaticPeach' : 'colorStaticOchre'}
        cardBorderColor="colorStaticDarkblue"
        style={styles.card}
      >
        {!!hero_img && <ImageOrSvg uri={hero_img} />}
        <Touchable role="button" aria-label="Close" hitSlop={16} onPress={onClose} style={styles.close}>
          <Icon icon_style="close" width={12} height={12} tint={theme.colorForegroundDarkblue} />
        </Touchable>
        <Text size={5} bold numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text size={2} numberOfLines={4} style={styles.body}>
          {body}
        </Text>
        <ArrowLink title={cta_caption} onPress={onPress} />
      </Card>
    </View>
  );
}

const isSvg = (address: string) => /image\/svg|[.]svg$/.test(address);

/** The picture behind the text. */
const ImageOrSvg = ({ uri }: { uri: string }) =>
  isSvg(uri) ? (
    <SvgUri uri={uri} width="100%" height={200} preserveAspectRatio="xMaxYMid slice" style={styles.picture} />
  ) : (
    <MemoizedFastImage source={uri} style={styles.picture} />
  );

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: 200,
    paddingTop: 32,
    paddingHorizontal: 20,
    paddingBottom: 20,
    justifyContent: 'flex-start',
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, height: 200 },
  close: { position: 'absolute', zIndex: 1, top: 20, right: 20 },
  title: { marginRight: 24 },
  body: { marginTop: 4, marginBottom: 12 },
});
