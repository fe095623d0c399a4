import { StyleSheet, View } from 'react-native';
import { useIsModerator } from '@/cards/actions/moderation';
import type { ContentItem } from '@/cards/item/contentItem';
import { useOnUpdateComment } from '@/cards/item/heldRecord';
import { HiddenBand } from '@/cards/post/CardFrame';
import { CardContent } from '@/cards/post/CardParts';
import { RichBody } from '@/cards/post/RichBody';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import { InlineSpinner } from '@/design/InlineSpinner';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { ThreadFooter } from '../thread/ThreadFooter';
import { ThreadDivider, ThreadMissing } from '../thread/ThreadLoading';
import { ThreadView } from '../thread/ThreadView';
import { useCommentFocus, useInput } from '../thread/useInput';
import { useFirstLoad, useReplies, useSetHeader } from './RepliesHooks';

export function RepliesScreen() {
  const { comment, parent } = useFirstLoad();
  if (comment && parent) return <Replies key={comment.id} comment={comment} parent={parent} />;
  if (comment === null || parent === null) return <ThreadMissing />;
  return (
    <View style={styles.page}>
      <Padding />
      <InlineSpinner show debugName="replies: no comment or no parent" />
    </View>
  );
}

function Replies({ comment, parent }: { comment: SimplifiedComment; parent: ContentItem }) {
  useSetHeader(comment, parent);
  const thread = useReplies(comment, parent);
  const input = useInput();
  useCommentFocus(input.takeFocus);
  return (
    <ThreadView thread={thread} input={input} header={<TopElement comment={comment} onReply={input.takeFocus} />} />
  );
}

/** The comment without its author, whom the bar shows. */
function TopElement({ comment: given, onReply }: { comment: SimplifiedComment; onReply: () => void }) {
  const comment = useOnUpdateComment(given);
  const { hidden } = useIsModerator(comment);
  return (
    <>
      <View style={styles.white}>
        <Padding />
        <CardContent style={styles.body}>
          <RichBody content={{ body: comment.body, rich_body: [] }} hidden={hidden} selectable />
        </CardContent>
        {hidden ? <HiddenBand /> : <ThreadFooter item={comment} onReply={onReply} />}
      </View>
      <ThreadDivider tintColor="colorBackgroundPageCreamLite" />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  white: { backgroundColor: theme.colorStaticWhite },
  body: { paddingTop: theme.sizeSpacer4 },
});
