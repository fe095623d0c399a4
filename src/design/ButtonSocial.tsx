import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { EIcon } from './assets';
import { boxShadow } from './boxShadow';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & { buttonText: string; iconName?: EIcon };

export const ButtonSocial = memo(({ buttonText, iconName, style, ...rest }: Props) => (
  <Touchable role="button" accessibilityLabel={buttonText} {...rest} style={[styles.button, style]}>
    {iconName && <Icon icon_style={iconName} width={44} height={44} />}
    <Text bold style={styles.text}>
      {buttonText}
    </Text>
  </Touchable>
));

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer5,
    borderWidth: 1,
    borderStyle: theme.componentButtonSocialTouchBorderStyle,
    borderColor: theme.componentButtonSocialTouchBorderColor,
    borderRadius: theme.componentButtonSocialTouchBorderRadius,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(
      4,
      4,
      theme.componentButton2StyleShadowBoxShadowRadius,
      theme.componentButton2StyleShadowBoxShadowColor,
      theme.componentButton2StyleShadowBoxShadowOpacity,
    ),
  },
  text: {
    flex: 1,
    marginVertical: theme.sizeSpacer2,
    marginLeft: theme.sizeSpacer3,
    fontSize: 19,
    lineHeight: 24,
    color: theme.colorStaticBlack,
  },
});
