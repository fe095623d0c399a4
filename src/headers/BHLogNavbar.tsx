import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarRow } from './BarRow';
import { useBackButton } from './useBackButton';

type Props = {
  titleText: string;
  buttonText?: string;
  isButtonDisabled?: boolean;
  onPress?: () => void;
  /** Goes back one screen when not given. */
  onBackPress?: () => void;
};

/** The bar above each page of an exercise's log: back, and on to the next page. */
export function BHLogNavbarComponent({ titleText, buttonText, isButtonDisabled, onPress, onBackPress }: Props) {
  const { goBack } = useNavigation();
  useBackButton(onBackPress);
  return (
    <BarRow isRaised>
      <BarButton icon="back_arrow" onPress={onBackPress ?? goBack} />
      <Text role="heading" size={3} bold numberOfLines={2} style={styles.title}>
        {titleText}
      </Text>
      {buttonText ? (
        <Button
          buttonText={buttonText}
          buttonSize="Small"
          buttonDisabled={isButtonDisabled}
          buttonBackgroundColor="colorForegroundScarletTint"
          onPress={onPress}
          style={styles.button}
        />
      ) : null}
    </BarRow>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, textAlign: 'center', marginRight: theme.sizeSpacer2 },
  button: { marginRight: BUTTON_MARGIN },
});
