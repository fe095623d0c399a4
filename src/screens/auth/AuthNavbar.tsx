/*
 * Draws the bar above the sign-in and sign-up screens: a back button, and a link that changes to
 * the other side. The mode picks an entry of sides, which supplies the texts and the screen to
 * open. A switch replaces the whole navigation state instead of pushing a screen, so going back
 * and forth doesn't pile up screens.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { BodyF2 } from '@/design/textStyles';
import { Touchable } from '@/design/Touchable';
import { BarButton, BUTTON_MARGIN } from '@/headers/BarButton';
import { BarRow } from '@/headers/BarRow';
import { AuthStackEnum } from '@/navigation/routes';

/**
 * Each side describes the link away from it, so the target under 'sign-in' is the join screen.
 */
const sides = {
  'sign-in': {
    question: 'Not a member?',
    link: 'Sign up now.',
    hint: 'If you do not already have an account, tap to sign up.',
    target: AuthStackEnum.JoinCommunityScreen,
  },
  'sign-up': {
    question: 'Already a member?',
    link: 'Log in.',
    hint: 'If you already have an account, tap to sign in.',
    target: AuthStackEnum.EmailSignInScreen,
  },
};

export type AuthSide = keyof typeof sides;

/** The back button, and a link from sign-in to sign-up or the other way. */
export const AuthNavbar = memo(function AuthNavbar({ mode }: { mode: AuthSide }) {
  const { goBack, dispatch } = useNavigation();
  const { question, link, hint, target } = sides[mode];
  // Leaves two routes with the second one (index 1) in front, so going back from the target leads
  // to the welcome screen. AuthStack reads the no-anim param and opens the target without an
  // animation.
  const onSwitch = () =>
    dispatch(
      CommonActions.reset({
        index: 1,
        routes: [{ name: AuthStackEnum.AuthWelcome }, { name: target, params: { transition: 'no-anim' } }],
      }),
    );
  return (
    <BarRow>
      <BarButton icon="back_arrow" onPress={goBack} />
      <BodyF2 aria-hidden style={styles.question}>
        {question}
      </BodyF2>
      <Touchable role="button" accessibilityHint={hint} hitSlop={10} onPress={onSwitch} style={styles.link}>
        <Text size={2} bold underline>
          {link}
        </Text>
      </Touchable>
    </BarRow>
  );
});

const styles = StyleSheet.create({
  question: { flex: 1, textAlign: 'right' },
  link: { minHeight: 44, justifyContent: 'center', marginLeft: 5, marginRight: BUTTON_MARGIN },
});
