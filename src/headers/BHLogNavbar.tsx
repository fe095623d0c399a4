import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { theme } from '@/design/theme';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { useBackButton } from './useBackButton';

type Props = {
  titleText: string;
  buttonText?: string;
  isButtonDisabled?: boolean;
  /** The answer is on its way. */
  isBusy?: boolean;
  onPress?: () => void;
  /** Goes back one screen when not given. */
  onBackPress?: () => void;
};

/** The bar above each page of an exercise's log: back, and on to the next page. */
export function BHLogNavbarComponent({ titleText, buttonText, isButtonDisabled, isBusy, onPress, onBackPress }: Props) {
  const { goBack } = useNavigation();
  useBackButton(onBackPress);
  return (
    <BarRow isRaised>
      <View style={styles.side}>
        <BarButton icon="back_arrow" onPress={onBackPress ?? goBack} />
      </View>
      <BarTitle isShared size={3} bold numberOfLines={2} style={styles.title}>
        {titleText}
      </BarTitle>
      <View style={[styles.side, styles.end]}>
        {isBusy && !buttonText && <ActivityIndicator color={theme.colorForegroundDarkblue} />}
        {buttonText ? (
          <Button
            buttonText={isBusy ? '' : buttonText} // beside it, the spinner would cover the end of a long title
            aria-label={buttonText}
            buttonSize="Small"
            buttonDisabled={isButtonDisabled}
            loading={isBusy}
            buttonBackgroundColor="colorForegroundScarletTint"
            onPress={onPress}
          />
        ) : null}
      </View>
    </BarRow>
  );
}

const styles = StyleSheet.create({
  // Both sides are as wide as the button, so that the title stays in the middle of every page.
  side: { flex: 1, minWidth: 88, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end', paddingRight: BUTTON_MARGIN },
  title: { flexShrink: 1, textAlign: 'center' },
});
