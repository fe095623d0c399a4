import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { EIcon } from './assets';
import { boxShadow } from './boxShadow';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & { buttonText: string; iconName?: EIcon };

/** On narrower screens the label needs the room that is left of the icon. */
const ROOMY_WIDTH = 375;
/** On the narrowest, long labels would still take two lines, and make their buttons higher than the others. */
const TIGHT_WIDTH = 340;

export const ButtonSocial = memo(function ButtonSocial({ buttonText, iconName, style, ...rest }: Props) {
  const { width } = useWindowDimensions();
  return (
    <Touchable
      role="button"
      accessibilityLabel={buttonText}
      {...rest}
      style={[styles.button, width < ROOMY_WIDTH && styles.narrow, style]}
    >
      {iconName && <Icon icon_style={iconName} width={44} height={44} />}
      <Text bold style={[styles.text, width < TIGHT_WIDTH && styles.tight]}>
        {buttonText}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: theme.sizeSpacer4,
    paddingLeft: theme.sizeSpacer5,
    paddingRight: theme.sizeSpacer2, // keeps the longest label on one line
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
  narrow: { paddingLeft: theme.sizeSpacer4 },
  text: {
    flex: 1,
    marginVertical: theme.sizeSpacer2,
    marginLeft: theme.sizeSpacer3,
    fontSize: 19,
    lineHeight: 24,
    color: theme.colorStaticBlack,
  },
  tight: { marginLeft: theme.sizeSpacer2, fontSize: 16 },
});
