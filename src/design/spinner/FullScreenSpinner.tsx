/*
 * Provides the spinner's state to the app and draws the spinner over it while any work is listed.
 * The cover comes after the children, so that it lies above them.
 */
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import type { ColorToken } from '../theme';
import { AnimatedSpinner, StorybookOverrides } from './AnimatedSpinner';
import { Provider, useSpinState } from './useSpinner';

type Props = { spinnerBackgroundColor?: ColorToken; snapshotTesting?: boolean; children?: ReactNode };

/** Covers the whole app while there is work that the user must wait for. */
export const FullScreenSpinner = ({ spinnerBackgroundColor, snapshotTesting, children }: Props) => (
  <>
    <StatusBar barStyle="dark-content" />
    <Provider snapshotTesting={snapshotTesting}>
      {children}
      <Cover spinnerBackgroundColor={spinnerBackgroundColor} />
    </Provider>
  </>
);

/**
 * A component of its own, because the state can only be read below the `Provider`.
 */
function Cover({ spinnerBackgroundColor }: Pick<Props, 'spinnerBackgroundColor'>) {
  const state = useSpinState();
  // This unmounts the spinner, so its next showing starts with fresh animation values.
  if (!state?.spinning.length) return null;
  return (
    <AnimatedSpinner
      animated={!StorybookOverrides.isStorybook}
      isInitialAppLaunch={state.isInitialAppLaunch}
      spinnerBackgroundColor={spinnerBackgroundColor}
    />
  );
}
