import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { Button } from '@/design/Button';
import { AssetPNG, Icon } from '@/design/Icon';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import type { SharedFeedItem } from '../feedItems';

function useOnPress(link: string | null) {
  const { record } = useRecord();
  const open = useTextLinkNavigate();
  return () => {
    if (!link) return;
    record({ event_type: MirravelEvents.TopicClick, button_name: 'ask_community' });
    open(link);
  };
}

export function CommunityAdvice({ adviceModule }: Pick<SharedFeedItem<'advice_module'>, 'adviceModule'>) {
  const { title, maybeCta, svgUrl, link } = adviceModule;
  const onPress = useOnPress(link);
  return (
    <View style={styles.module}>
      <Squiggles />
      {svgUrl === OWN_PICTURE ? (
        <AssetPNG name={OWN_PICTURE} width={100} height={71} />
      ) : (
        <SvgUri uri={svgUrl} width={100} height={71} />
      )}
      <Text role="heading" size={5} bold alignment="center" style={styles.title}>
        {title}
      </Text>
      <Button
        buttonText={maybeCta ?? 'Ask the community!'}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundColor="colorStaticPeachTint"
        onPress={onPress}
      />
      <Squiggles />
    </View>
  );
}

const OWN_PICTURE = 'advice_module_icon';

const Squiggles = () => <Icon icon_style="four_squiggles" width={246} height={29} />;

const styles = StyleSheet.create({
  module: { alignItems: 'center', gap: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4 },
  title: { maxWidth: 290 },
});
