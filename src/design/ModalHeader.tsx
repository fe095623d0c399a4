import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { theme, type SpacerToken } from './theme';
import { Touchable } from './Touchable';

type Props = { onPress?: () => void; hPadding?: SpacerToken; accessibilityLabel?: string; size?: number };

export function ModalHeader({
  onPress,
  hPadding = 'sizeSpacer4',
  accessibilityLabel = 'Close Modal',
  size = 20,
}: Props) {
  const navigation = useNavigation();
  return (
    <View style={[styles.bar, { padding: theme[hPadding] }]}>
      <Touchable role="button" aria-label={accessibilityLabel} hitSlop={16} onPress={onPress ?? navigation.goBack}>
        <Icon icon_style="close" tint={theme.colorForegroundDarkblue} width={size} height={20} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { alignItems: 'flex-end', justifyContent: 'center' } });
