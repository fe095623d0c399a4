import { StyleSheet } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { FeedGuideFragment } from '@/data/types';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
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
  return (
    <Card
      cardBackgroundColor={backgroundColor ?? 'colorStaticWhite'}
      cardBorderColorHex={borderColor ?? theme.colorStaticWhite}
      style={styles.card}
    >
      <SvgUri uri={svgUrl} width="100%" height={PICTURE} />
      <Text role="heading" size={5} bold>
        {title}
      </Text>
      <Text size={3}>{description}</Text>
      <Button
        buttonText={cta ?? undefined}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundHex={backgroundColor ?? undefined}
        onPress={onPress}
        style={styles.button}
      />
    </Card>
  );
}
const PICTURE = 200;

const styles = StyleSheet.create({
  card: { gap: theme.sizeSpacer3, padding: theme.sizeSpacer4 },
  button: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer2 },
});
