import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { FeedGuideFragment } from '@/data/types';
import { boxShadow } from '@/design/boxShadow';
import { Button } from '@/design/Button';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { isDeepLink } from '@/navigation/deepLinks';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';

type Guide = Omit<FeedGuideFragment, '__typename'>;

function useGuides101({ link }: Guide) {
  const { record } = useRecord();
  const open = useTextLinkNavigate();
  const onPress = () => {
    if (!link) return;
    record({ event_type: MirravelEvents.TipsClick, ...(isDeepLink(link) && { resource_id: link }) });
    open(link);
  };
  return { onPress };
}

/** Leads to a guide on one learning difference. Its colours come with it. */
export function Guides101Component({ guide }: { guide: Guide }) {
  const { onPress } = useGuides101(guide);
  const { title, description, cta, svgUrl, backgroundColor, borderColor } = guide;
  const colors = { backgroundColor: backgroundColor ?? undefined, borderColor: borderColor ?? undefined };
  return (
    <View style={[styles.card, colors]}>
      <SvgUri uri={svgUrl} width="100%" height={PICTURE} />
      <Text role="heading" size={5} bold>
        {title}
      </Text>
      <Text size={3}>{description}</Text>
      <Button
        buttonText={cta ?? undefined}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundHex={colors.backgroundColor}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}
const PICTURE = 200;

const styles = StyleSheet.create({
  card: {
    gap: theme.sizeSpacer3,
    padding: theme.sizeSpacer4,
    borderWidth: theme.borderWidth1,
    borderRadius: theme.borderRadius1,
    borderColor: theme.colorStaticWhite,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(
      theme.componentCardWrapperShadowOffsetWidth,
      theme.componentCardWrapperShadowOffsetHeight,
      theme.componentCardWrapperShadowRadius,
      theme.componentCardWrapperShadowColor,
      theme.componentCardWrapperShadowOpacity,
    ),
  },
  button: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer2 },
});
