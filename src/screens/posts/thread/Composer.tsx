import { useUser } from '@/data/user/currentUser';
import { Button } from '@/design/Button';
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

/** Apart from the list, which need not be drawn again with each letter. */
export function Composer({ thread, input, follow, isMeetTheCommunity }: Props) {
  const { text, setText, sending, disabled, send } = useSendComment(thread);
  const onPress = async () => {
    follow(true);
    if (!(await send())) follow(false);
  };
  return (
    <CommentInput
      ref={input.inputRef}
      onFocus={input.onFocus}
      onBlur={input.onBlur}
      focused={input.focused}
      avatarUri={useUser().user?.picture}
      isMeetTheCommunity={isMeetTheCommunity}
      value={text}
      onChangeText={setText}
      readOnly={sending}
    >
      <Button buttonText="Post" buttonSize="Small" buttonDisabled={disabled} loading={sending} onPress={onPress} />
    </CommentInput>
  );
}
