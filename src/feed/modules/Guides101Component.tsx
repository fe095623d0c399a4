import { StyleSheet } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { GuideCard } from '@/data/feed/simplifiedHomeMapper';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { isDeepLink } from '@/navigation/deepLinks';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';

function useGuides101({ link }: GuideCard) {
  const { record } = useRecord();
  const open = useTextLinkNavigate();
  const onPress = () => {
    record({ event_type: MirravelEvents.TipsClick, ...(isDeepLink(link) && { resource_id: link }) });
    open(link);
  };
  return { onPress };
}

/** A card that opens a guide. The server sends its colours. */
export function Guides101Component({ guide }: { guide: GuideCard }) {
  const { onPress } = useGuides101(guide);
  const { title, description, cta, svgUrl, backgroundColor, borderColor } = guide;
  return (
    <Card cardBackgroundColor={backgroundColor} cardBorderColorHex={borderColor} style={styles.card}>
      <SvgUri uri={svgUrl} width="100%" height={PICTURE} />
      <Text role="heading" size={5} bold>
        {title}
      </Text>
      <Text size={3}>{description}</Text>
      <Button
        buttonText={cta}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundHex={backgroundColor}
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
