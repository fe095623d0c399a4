/*
 * Shows a title beside a switch. The state lives here alone and is not reported to the caller; it
 * starts off, and a remount turns it off again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { Switch } from './Switch';
import { theme } from './theme';

/** A switch that keeps its state to itself. */
export function TextToggle({ title, style, ...rest }: ViewProps & { title: string }) {
  const [on, setOn] = useState(false);
  // The remaining props go to the row, not to the switch. The switch gets the title as its label,
  // because the text beside it is a separate element.
  return (
    <View {...rest} style={[styles.row, style]}>
      <Text style={styles.title}>{title}</Text>
      <Switch
        aria-label={title}
        value={on}
        onValueChange={setOn}
        style={[styles.switch, on ? styles.on : styles.off]}
      />
    </View>
  );
}

/**
 * `on` and `off` repeat the track colours that `Switch` sets for the same states, so the frame
 * drawn around it blends with the track. Change them together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: theme.componentTextToggleContainerAlignItems,
    paddingTop: theme.componentTextToggleContainerPaddingTop,
    paddingBottom: theme.componentTextToggleContainerPaddingBottom,
    marginTop: theme.componentTextToggleContainerMarginTop,
    marginBottom: theme.componentTextToggleContainerMarginBottom,
  },
  title: {
    flexShrink: 1,
    fontSize: theme.componentTextToggleTextFontSize,
    fontWeight: theme.componentTextToggleTextFontWeight,
    lineHeight: theme.componentTextToggleTextLineHeight,
  },
  switch: { width: 50, height: 32, borderWidth: 1, borderRadius: theme.borderRadiusCircle },
  on: { borderColor: theme.colorStaticMidblueTint, backgroundColor: theme.colorStaticMidblueTint },
  off: { borderColor: theme.colorStaticGrey3, backgroundColor: theme.colorStaticGrey3 },
});
