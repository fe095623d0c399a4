/*
 * Loads the poll, then shows it as the header of its comment thread. The input is created beside
 * the header because the footer's reply action has to focus it.
 */
import { StyleSheet, View } from 'react-native';
import { PollFooter } from '@/cards/poll/PollFrame';
import { PollModule } from '@/cards/poll/PollModule';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { ThreadDivider, ThreadLoading, ThreadMissing } from '../thread/ThreadLoading';
import { ThreadView } from '../thread/ThreadView';
import { useInput } from '../thread/useInput';
import { useCommentsOnPoll, usePoll } from './PollHooks';

export function PollScreen() {
  const poll = usePoll();
  // Null and undefined are told apart here: null means there is no such poll, undefined that it is
  // still loading.
  if (!poll) return poll === null ? <ThreadMissing /> : <ThreadLoading />;
  // The key gives each poll its own input and thread state, so a half-written comment can't move
  // to another poll.
  return <Poll key={poll.id} poll={poll} />;
}

function Poll({ poll }: { poll: AssessmentPoll }) {
  const input = useInput();
  const header = (
    <>
      <View style={styles.white}>
        <Padding />
        <PollModule {...poll} cardType="screen" />
        <PollFooter poll={poll} onReply={input.takeFocus} />
      </View>
      <ThreadDivider />
    </>
  );
  return <ThreadView thread={useCommentsOnPoll(poll)} input={input} header={header} />;
}

const styles = StyleSheet.create({ white: { backgroundColor: theme.colorStaticWhite } });
