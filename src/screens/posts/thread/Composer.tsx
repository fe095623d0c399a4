import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOME_REPLY_CHAR_LIMIT } from '@/base/limits';
import { MentionSuggestions } from '@/cards/write/MentionSuggestions';
import { useTag } from '@/cards/write/useTag';
import { useUser } from '@/data/user/currentUser';
import { Button } from '@/design/Button';
import { CounterLimit } from '@/design/CounterLimit';
import { theme } from '@/design/theme';
import { usePaddingHeight } from '@/headers/Padding';
import { announce } from '@/platform/accessibility';
import { CommentInput } from './CommentInput';
import type { useInput } from './useInput';
import type { useListEnd } from './useListEnd';
import { useSendComment } from './useSendComment';
import type { Thread } from './useThread';

type Props = {
  thread: Thread;
  input: ReturnType<typeof useInput>;
  follow: ReturnType<typeof useListEnd>['follow'];
  isMeetTheCommunity?: boolean;
};

const SUGGESTION_HEIGHT = 60;

/** Separate from the list, which would otherwise redraw with each letter. */
export function Composer({ thread, input, follow, isMeetTheCommunity }: Props) {
  const { written, sending, disabled, send } = useSendComment(thread);
  const tagging = useTag({ inputRef: input.inputRef, written: written.draft, write: written.change });
  const [top, setTop] = useState(0);
  const noun = thread.parentType === 'Comment' ? 'reply' : 'comment';
  const room = Math.max(top - usePaddingHeight(), SUGGESTION_HEIGHT);
  const onPress = async () => {
    const id = await send();
    announce(id ? `Your ${noun} has been posted` : `Your ${noun} couldn’t be posted. It is still here.`);
    follow(id);
  };
  return (
    <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      <CommentInput
        tagging={tagging}
        onFocus={input.onFocus}
        onBlur={input.onBlur}
        focused={input.focused}
        avatarUri={useUser().user?.picture}
        isMeetTheCommunity={isMeetTheCommunity}
        readOnly={sending}
      >
        {thread.parentType === 'Comment' && input.focused && (
          <CounterLimit text={written.draft.text} maxCharaters={HOME_REPLY_CHAR_LIMIT} />
        )}
        <Button buttonText="Post" buttonSize="Small" buttonDisabled={disabled} loading={sending} onPress={onPress} />
      </CommentInput>
      <View style={[styles.suggestions, { maxHeight: room }]}>
        <MentionSuggestions tagging={tagging} scope={thread.scope} variant="short" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  suggestions: { position: 'absolute', bottom: '100%', left: theme.sizeSpacer4, width: '70%', paddingBottom: 4 },
});
