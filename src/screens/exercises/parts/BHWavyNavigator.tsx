/*
 * Draws a full-width pressable band: a wave divider first, then an optional small line, the label
 * and an arrow. `Touchable` takes the press handler and other props as they come, and they are
 * spread after the defaults, so a caller can override `role` or `activeOpacity`. `style` is taken
 * out and merged last, which keeps the band's width and colour unless the caller replaces them.
 */
import { StyleSheet, View } from 'react-native';
import { TableDivider } from '@/design/TableDivider';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { Onward } from './Onward';

type Props = Omit<TouchableProps, 'children'> & {
  /** A small line above the label, such as "Next step:". */
  subHeader?: string;
  /**
   * Reaches both `aria-busy` and the spinner beside the arrow.
   */
  loading?: boolean;
  /**
   * Plain text, since it is set inside the `HeaderF5` label.
   */
  children: string;
};

/** A button across the bottom of a page. */
export const BHWavyNavigator = ({ subHeader, loading, children, style, ...rest }: Props) => (
  <Touchable role="button" activeOpacity={0.8} aria-busy={loading} {...rest} style={[styles.band, style]}>
    <TableDivider
      divider="wave"
      tintColor="colorBackgroundHighPeachTint"
      waveBackgroundColor="componentAuthTopContainerBackgroundColor"
    />
    <View style={styles.content}>
      {subHeader ? <BodyF3>{subHeader}</BodyF3> : null}
      <View style={styles.row}>
        <HeaderF5 role="none" style={styles.label}>
          {children}
        </HeaderF5>
        <Onward loading={loading} tint={theme.colorFontBase} />
      </View>
    </View>
  </Touchable>
);

/**
 * `label` may shrink, so a long text wraps instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  band: { width: '100%', backgroundColor: theme.colorForegroundPeachTint },
  content: { paddingTop: theme.sizeSpacer2, paddingBottom: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer5 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.sizeSpacer4 },
  label: { flexShrink: 1, textAlign: 'left' },
});
