/*
 * Lists rules as titled paragraphs on a colored panel under a divider. Everything shown comes from
 * the props, and there is no state. The rules keep the order of the array, and `children` end up
 * inside the same panel, with its padding and gaps.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TermsOfService } from '@/data/app/useRules';
import { TableDivider, type TableDividerKind } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme, type ColorToken } from '@/design/theme';

type Props = {
  rules: TermsOfService['parts'];
  divider: TableDividerKind;
  /**
   * Used for both the divider and the panel below it, so the two meet without a visible edge.
   */
  tintColor?: ColorToken;
  waveBackgroundColor?: ColorToken;
  /** The step of the onboarding has its own title, so the rules have no heading. */
  newOnboarding?: boolean;
  /** Shown after the last rule. */
  children?: ReactNode;
};

/** The rules of the community, or of its groups. */
export const GroupRules = ({
  rules,
  divider,
  tintColor = 'colorBackgroundPageCreamLite',
  waveBackgroundColor = 'colorBackgroundHighPeachTint',
  newOnboarding,
  children,
}: Props) => (
  <View style={styles.fill}>
    <TableDivider divider={divider} tintColor={tintColor} waveBackgroundColor={waveBackgroundColor} />
    <View style={[styles.fill, styles.rules, newOnboarding && styles.form, { backgroundColor: theme[tintColor] }]}>
      {!newOnboarding && (
        <Text role="heading" size={4} bold>
          Group rules
        </Text>
      )}
      {rules.map(({ title, body }, index) => (
        <View key={index} style={styles.rule}>
          <Text size={3} bold>
            {title}
          </Text>
          <Text size={2}>{body}</Text>
        </View>
      ))}
      {children}
    </View>
  </View>
);

/**
 * `flexGrow` on both the outer view and the panel lets the color fill the spare height when there
 * are few rules. `form` comes after `rules` in the style array, so its side padding replaces the
 * other one.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  rules: {
    gap: theme.sizeSpacer5,
    paddingTop: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer5,
  },
  form: { paddingHorizontal: theme.sizeSpacer5 },
  rule: { gap: theme.sizeSpacer1 },
});
