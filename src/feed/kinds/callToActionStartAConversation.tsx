/*
 * Draws a fixed invitation to start a conversation, passing the item's background on to the module
 * as well as using a band box.
 */
import type { FeedKind } from '../feedKind';
import { CTAModule } from '../modules/CTAModule';

declare module '../feedItems' {
  interface FeedKinds {
    call_to_action_start_a_conversation: {};
  }
}

export const callToActionStartAConversation: FeedKind<'call_to_action_start_a_conversation'> = {
  box: 'band',
  draw: ({ backgroundColor }, { onPressStartAConversation }) => (
    <CTAModule
      text={QUESTIONS}
      title="Start a conversation!"
      onPress={onPressStartAConversation}
      backgroundColor={backgroundColor}
    />
  ),
};

/**
 * Can stand below its use because `draw` reads it only when called, after the module has run.
 */
const QUESTIONS = ['✋ Have a question?', '👍 Looking for a recommendation?', '😤 Just want to vent?'];
