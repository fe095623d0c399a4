/*
 * Shows how far a sign-up has come beside the button that leads on. It keeps no state: the caller
 * counts the pages and decides when the button is enabled.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { theme } from './theme';

type Props = {
  /**
   * Page 2 of 5 fills 2 / 5 × 100 = 40% of the bar, and 0 leaves it empty. `pages` must not be 0,
   * since 0 / 0 would give the width 'NaN%'.
   */
  pageIndex: number;
  pages: number;
  nextButtonEnabled: boolean;
  onPress: () => void;
  /**
   * Wins over `skip`. An empty text counts as none, so the button then says 'Skip' or 'Next'.
   */
  buttonText?: string;
  skip?: boolean;
};

/** A progress bar and the button to the next step. */
export const SignUpFooter = ({ pageIndex, pages, nextButtonEnabled, onPress, buttonText, skip }: Props) => (
  <View style={styles.footer}>
    <View style={styles.track}>
      <View style={[styles.done, { width: `${(pageIndex / pages) * 100}%` }]} />
    </View>
    <Button
      buttonText={buttonText || (skip ? 'Skip' : 'Next')}
      buttonSize="Small"
      buttonType={nextButtonEnabled ? 'Shadow' : 'Default'}
      buttonBackgroundColor="colorBackgroundHighPeachTint"
      buttonDisabled={!nextButtonEnabled}
      accessibilityHint={nextButtonEnabled ? '' : 'Complete all required fields to continue.'}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer5,
    height: 72,
    borderTopWidth: theme.borderWidth1,
    borderColor: theme.colorForegroundAccentHi,
  },
  track: {
    flex: 1,
    height: theme.sizeSpacer2,
    borderRadius: theme.sizeSpacer2,
    overflow: 'hidden',
    backgroundColor: theme.colorBackgroundHighScarletLite,
  },
  done: { height: '100%', borderRadius: theme.sizeSpacer2, backgroundColor: theme.colorForegroundScarletTint },
});
