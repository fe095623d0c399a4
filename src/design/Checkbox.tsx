import { StyleSheet, View } from 'react-native';
import { SvgMarkup } from '@/platform/SvgMarkup';
import { theme } from './theme';

type Props = { value?: boolean; disabled?: boolean; marginRight?: number | `${number}` };

/** Only the drawing: the row around it handles presses and screen readers. */
export const Checkbox = ({ value = false, disabled = false, marginRight = 0 }: Props) => (
  <View style={[styles.box, disabled && styles.disabled, { marginRight: Number(marginRight) }]}>
    {value && <Checkmark tint={theme.colorForegroundDarkblue} />}
  </View>
);

const Checkmark = ({ tint }: { tint: string }) => (
  <SvgMarkup
    width={14}
    height={13}
    xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14 13"><path fill="${tint}" d="M0 7.3 1.5 6 4.8 9.6 12.4 0 14 1.2 5 12.6Z"/></svg>`}
  />
);

const styles = StyleSheet.create({
  box: {
    width: theme.componentCheckboxBoxWidth,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey3,
    backgroundColor: theme.colorStaticWhite,
  },
  disabled: { backgroundColor: theme.colorStaticGrey3 },
});
