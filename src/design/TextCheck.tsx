/*
 * Shows a title with a tick that each press turns on or off. The state lives here alone and is not
 * reported to the caller, so a remount starts again from ticked.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { theme } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

/** A checkbox that keeps its state to itself. */
export function TextCheck({ title, style, ...rest }: TouchableProps & { title: string }) {
  const [ticked, setTicked] = useState(true);
  // `onPress` follows the spread, so a handler passed by the caller is replaced. The role, the
  // checked state and the label come before it and can be overridden.
  return (
    <Touchable
      role="checkbox"
      aria-checked={ticked}
      accessibilityLabel={title}
      {...rest}
      style={[styles.row, style]}
      onPress={() => setTicked(!ticked)}
    >
      <Text style={[styles.text, styles.title]}>{title}</Text>
      <Text style={styles.text}>{ticked ? '✔️' : ''}</Text>
    </Touchable>
  );
}

/**
 * `title` may shrink, so that a long one wraps and leaves room for the tick.
 */
const styles = StyleSheet.create({
  row: {
    display: theme.componentTextCheckContainerDisplay,
    flexDirection: theme.componentTextCheckContainerFlexDirection,
    justifyContent: theme.componentTextCheckContainerJustifyContent,
    paddingLeft: theme.componentTextCheckContainerPaddingLeft,
    paddingTop: theme.componentTextCheckContainerPaddingTop,
    paddingBottom: theme.componentTextCheckContainerPaddingBottom,
    marginTop: theme.componentTextCheckContainerMarginTop,
    marginBottom: theme.componentTextCheckContainerMarginBottom,
  },
  text: {
    fontSize: theme.componentTextCheckTextFontSize,
    lineHeight: theme.componentTextCheckTextLineHeight,
  },
  title: { flexShrink: 1 },
});
