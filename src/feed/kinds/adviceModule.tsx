/*
 * Draws an advice module in a band, keyed by the module's id.
 */
import type { Sent } from '../feedItems';
import type { FeedKind } from '../feedKind';
import { CommunityAdvice } from '../modules/CommunityAdvice';

declare module '../feedItems' {
  // Merges into the interface in `feedItems`; this is types only and adds nothing at run time.
  interface FeedKinds {
    advice_module: { adviceModule: Sent<'AdviceModule'> };
  }
}

export const adviceModule: FeedKind<'advice_module'> = {
  key: ({ adviceModule }) => adviceModule.id,
  map: (adviceModule) => ({ adviceModule }),
  box: 'band',
  draw: ({ adviceModule }) => <CommunityAdvice adviceModule={adviceModule} />,
  impression: () => ({ button_name: 'ask_community' }),
};
