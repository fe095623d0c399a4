import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BlurView } from './BlurView';
import { Icon } from './Icon';
import { ModalCard } from './ModalCard';
import { Text } from './Text';
import { theme, type ColorToken } from './theme';
import { Touchable } from './Touchable';

type Props = {
  title: string;
  /** The close button's name for screen readers. */
  closeLabel: string;
  color?: ColorToken;
  children: ReactNode;
};

/** Covers the lower part of its page, whose top stays visible. */
export function BottomSheet({ title, closeLabel, color = 'colorBackgroundPageCreamLite', children }: Props) {
  const { goBack } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <BlurView blurType="light" blurAmount={10} style={styles.screen}>
      <ModalCard aria-label={title} color={color} style={styles.sheet}>
        <View style={styles.header}>
          <Text role="heading" size={6} bold style={styles.title}>
            {title}
          </Text>
          <Touchable role="button" aria-label={closeLabel} hitSlop={12} onPress={goBack}>
            <Icon icon_style="close" tint={theme.colorForegroundDarkblue} width={20} height={20} />
          </Touchable>
        </View>
        <View style={[styles.content, { marginBottom: bottom }]}>{children}</View>
      </ModalCard>
    </BlurView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 100 },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: theme.sizeSpacer5,
    borderTopRightRadius: theme.sizeSpacer5,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer4 },
  title: { flex: 1 },
  content: { flex: 1 },
});
