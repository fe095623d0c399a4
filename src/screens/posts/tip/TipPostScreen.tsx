/*
 * Shows a tip with its comments below and related tips in its header. TipPostScreen waits for
 * usePrompt, and then Tip joins the thread of comments, the input and the header in one
 * ThreadView. The header's reply action is the input's takeFocus, which is why the input is
 * created in Tip, above both.
 */
import { StyleSheet, View } from 'react-native';
import { TipCardCarousel } from '@/cards/prompt/TipCardCarousel';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { ThreadFooter } from '../thread/ThreadFooter';
import { ThreadDivider, ThreadLoading } from '../thread/ThreadLoading';
import { ThreadView } from '../thread/ThreadView';
import { useInput } from '../thread/useInput';
import { useCommentsOnTip, usePrompt, useTipPostHeader } from './TipPostHooks';

export function TipPostScreen() {
  const prompt = usePrompt();
  // The key mounts a new Tip when the id changes, so the input and the recorded impression start
  // afresh; newer content under the same id keeps them.
  return prompt ? <Tip key={prompt.id} prompt={prompt} /> : <ThreadLoading />;
}

function Tip({ prompt }: { prompt: SimplifiedPrompt }) {
  const input = useInput();
  return (
    <ThreadView
      thread={useCommentsOnTip(prompt)}
      input={input}
      header={<TipHeader prompt={prompt} onReply={input.takeFocus} />}
    />
  );
}

function TipHeader({ prompt, onReply }: { prompt: SimplifiedPrompt; onReply: () => void }) {
  // This call also sets the bar and records the impression, so the header must stay mounted.
  const { related } = useTipPostHeader(prompt);
  return (
    <>
      <View style={styles.white}>
        <Padding />
        <View style={styles.content}>
          <Text role="heading" size={5} bold>
            {prompt.title}
          </Text>
          <Text size={3} style={styles.body}>
            {prompt.body}
          </Text>
        </View>
        <ThreadFooter item={prompt} onReply={onReply} />
        <TipCardCarousel items={related} title={prompt.tags[0] ?? ''} />
      </View>
      <ThreadDivider />
    </>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: theme.colorStaticWhite },
  content: { gap: theme.sizeSpacer3, padding: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer3 },
  body: { lineHeight: 26 },
});
