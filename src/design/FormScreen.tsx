import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MKeyboardAvoidingView } from './MKeyboardAvoidingView';
import { theme, type ColorToken } from './theme';

type Props = {
  color?: ColorToken;
  /** Stays visible below the scrolling part. */
  footer?: ReactNode;
  /** The style of the scrolling part. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A screen with fields, which scrolls so that the keyboard hides none of them. */
export const FormScreen = ({ color = 'colorBackgroundPageCreamLite', footer, style, children }: Props) => (
  <SafeAreaView edges={['left', 'right', 'bottom']} style={[styles.fill, { backgroundColor: theme[color] }]}>
    <MKeyboardAvoidingView style={styles.fill}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        contentContainerStyle={styles.content}
      >
        <View onAccessibilityEscape={Keyboard.dismiss} style={[styles.content, style]}>
          {children}
        </View>
      </ScrollView>
      {footer}
    </MKeyboardAvoidingView>
  </SafeAreaView>
);

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
