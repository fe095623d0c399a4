import type { Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import { TextInput } from '@/platform/TextInput';
import type { EIcon } from './assets';
import { Icon } from './Icon';
import { MemoizedFastImage } from './MemoizedFastImage';
import { makeLook } from './Text';
import { theme } from './theme';

type Props = Omit<TextInputProps, 'style' | 'placeholderTextColor' | 'allowFontScaling'> & {
  ref?: Ref<TextInput>;
  avatarUri?: string;
  icon?: EIcon;
  flex?: number;
  /** The style of the box around the field. */
  style?: StyleProp<ViewStyle>;
};

export const Input = ({ avatarUri, icon, flex, style, multiline = true, ...rest }: Props) => (
  <View style={[styles.box, { flex }, style]}>
    {avatarUri ? (
      <View style={styles.circle}>
        <MemoizedFastImage source={avatarUri} contentFit="contain" style={styles.picture} />
      </View>
    ) : null}
    {icon && (
      <View style={styles.icon}>
        <Icon icon_style={icon} tint={theme.colorBackgroundHighDarkblue} {...(icon === 'search' && searchSize)} />
      </View>
    )}
    <TextInput
      {...rest}
      multiline={multiline}
      scrollEnabled={false} // or iPhones leave it behind the keyboard
      allowFontScaling={false}
      placeholderTextColor={theme.colorStaticSlate}
      style={[styles.field, avatarUri ? styles.besideAvatar : null]}
    />
  </View>
);

const searchSize = { width: 20, height: 20 };
const circleSide = 32 + theme.componentInputPaddingY / 2;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: theme.componentInputBorderWidth,
    borderRadius: theme.componentInputBorderRadiusDefault,
    borderColor: theme.componentInputBorderColor,
    backgroundColor: theme.componentInputBackgroundColor,
  },
  circle: {
    width: circleSide,
    height: circleSide,
    marginVertical: 1,
    marginHorizontal: 2,
    borderRadius: 50,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  icon: { marginLeft: 18 },
  field: {
    ...makeLook(3, false, { lineHeight: 18 }),
    flex: 1,
    minWidth: 0, // browsers make a field at least 20 letters wide
    marginVertical: theme.componentInputPaddingY,
    marginHorizontal: theme.componentInputPaddingX,
    padding: 0,
    outlineOffset: 5, // keeps the browser's focus ring away from the text
  },
  besideAvatar: { marginLeft: theme.componentInputPaddingX / 2 },
});
