/*
 * Sets up the stack of screens for signing in, signing up and asking for a new password, starting
 * at the welcome screen. The screens table gives every other screen its name, component and side,
 * and the side selects which AuthNavbar stands above it. Whether a screen animates is worked out
 * per route, from the reduced motion setting and the params it was opened with.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { WebSignOut } from '@/cards/webview/WebSignOut';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { AuthStackEnum } from '@/navigation/routes';
import { AuthNavbar, type AuthSide } from './AuthNavbar';
import { ForgotConfirmScreen } from './forgot/ForgotConfirmScreen';
import { ForgotScreen } from './forgot/ForgotScreen';
import { JoinCommunity } from './join/JoinCommunity';
import { EmailSignInScreen } from './signIn/EmailSignInScreen';
import { SignUpFirstScreen } from './signUp/SignUpFirstScreen';
import { AuthWelcomeScreen } from './welcome/AuthWelcomeScreen';

/**
 * Accepts any string as a route name, so the compiler won't catch a name missing from the table.
 * Params may be undefined, hence the optional chaining where transition is read.
 */
const Stack = createStackNavigator<Record<string, { transition?: 'no-anim' } | undefined>>();

/** Functions, so that a screen's code runs only when it opens. */
const screens: { name: string; getComponent: () => ComponentType; side: AuthSide }[] = [
  { name: AuthStackEnum.EmailSignInScreen, getComponent: () => EmailSignInScreen, side: 'sign-in' },
  { name: AuthStackEnum.JoinCommunityScreen, getComponent: () => JoinCommunity, side: 'sign-up' },
  { name: AuthStackEnum.SignUpFirstScreen, getComponent: () => SignUpFirstScreen, side: 'sign-up' },
  { name: AuthStackEnum.ForgotScreen, getComponent: () => ForgotScreen, side: 'sign-in' },
  { name: AuthStackEnum.ForgotConfirmScreen, getComponent: () => ForgotConfirmScreen, side: 'sign-in' },
];

/**
 * Built once per side, outside the component, so a header function keeps its identity across
 * renders of AuthStack.
 */
const headers: Record<AuthSide, StackNavigationOptions['header']> = {
  'sign-in': () => <AuthNavbar mode="sign-in" />,
  'sign-up': () => <AuthNavbar mode="sign-up" />,
};

/** The screens for users who are not signed in. */
export function AuthStack() {
  // Turns off the animation for the screens in the table, whatever their params say. Otherwise
  // only a route opened with no-anim, as AuthNavbar does on a switch, skips it.
  const isStill = useIsReducedMotionEnabled();
  return (
    <SiteSectionContainer.Provider initialState="account_login">
      <Stack.Navigator
        initialRouteName={AuthStackEnum.AuthWelcome}
        screenOptions={{ headerMode: 'screen', cardStyle: { flex: 1 } }}
      >
        <Stack.Screen
          name={AuthStackEnum.AuthWelcome}
          getComponent={() => AuthWelcomeScreen}
          options={{ headerShown: false }}
        />
        {screens.map(({ name, getComponent, side }) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            options={({ route }) => ({
              header: headers[side],
              animation: isStill || route.params?.transition === 'no-anim' ? 'none' : 'default',
            })}
          />
        ))}
      </Stack.Navigator>
      <WebSignOut />
    </SiteSectionContainer.Provider>
  );
}
