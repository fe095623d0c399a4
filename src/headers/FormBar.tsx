import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { Button } from '@/design/Button';
import { HiddenTitle } from '@/design/HiddenTitle';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { useBackButton } from './useBackButton';

type Props = {
  icon: EIcon;
  label?: string;
  onBack: () => void;
  title?: string;
  /** Names a form whose bar shows no title. */
  spokenTitle?: string;
  buttonText?: string;
  onPress?: () => void;
  isEnabled?: boolean;
  /** The form is on its way. */
  isBusy?: boolean;
};

/** The bar above a form: a way out at the left, and at the right the button that sends it. */
export function FormBar({ icon, label, onBack, title, spokenTitle, buttonText, onPress, isEnabled, isBusy }: Props) {
  useBackButton(onBack);
  return (
    <BarRow isRaised>
      {spokenTitle && <HiddenTitle>{spokenTitle}</HiddenTitle>}
      <View style={[styles.side, !!buttonText && styles.facingButton]}>
        <BarButton icon={icon} label={label} onPress={onBack} />
      </View>
      {title ? (
        <BarTitle size={3} bold style={styles.title}>
          {title}
        </BarTitle>
      ) : null}
      <View style={[styles.side, styles.end, !!buttonText && styles.withButton]}>
        {buttonText && (
          <Button
            buttonText={buttonText}
            buttonSize="Small"
            buttonDisabled={!isEnabled}
            loading={isBusy}
            onPress={onPress}
          />
        )}
      </View>
    </BarRow>
  );
}

const styles = StyleSheet.create({
  side: { flex: 1 },
  end: { alignItems: 'flex-end', right: BUTTON_MARGIN }, // a margin would push the title off the centre
  withButton: { flexBasis: 112, minWidth: 112 }, // keeps the title clear of the button on narrow phones
  facingButton: { flexBasis: 112, flexShrink: 9999, minWidth: 40 }, // keeps the title in the middle
  title: { flexShrink: 1 },
});
