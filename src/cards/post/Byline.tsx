/*
 * Writes the small grey line beneath an author's name. `Byline` settles from its props and the
 * search state whether the deed and the group are wanted, then hands a post to `PostByline` and a
 * comment to `CommentByline`, or straight to `Line` if there is nothing to add. Those two compose
 * the words, mostly through `Deed`, and pass them as children to `Line`, which puts the age and
 * the edited mark behind them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTestableNow } from '@/base/testableClock';
import { formatName } from '@/base/text';
import { timeDiff } from '@/base/time';
import type { SimplifiedGroup } from '@/data/group/groupMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { formatPostTypeForByline, useCommentHeader } from '../item/author';
import { isPost, type ItemOf } from '../item/contentItem';
import { useParent } from '../item/thread';
import { useNavToGroup } from './links';
import { useHighlight, useSearch } from './search';

type Props<Item = ItemOf<'post' | 'comment'>> = {
  item: Item;
  author: SimplifiedUser;
  withGroupName?: boolean;
  /** Also says what the author did, such as asking a question. */
  withPostType?: boolean;
};

/** What the author did, in which group, and when. Search results always show all of it. */
export function Byline({ item, author, ...asked }: Props) {
  const isSearching = !!useSearch();
  const withGroupName = asked.withGroupName || isSearching;
  const withPostType = asked.withPostType || isSearching;
  if (isPost(item)) return <PostByline {...{ item, author, withGroupName, withPostType }} />;

  // Outside a search, `withPostType` alone isn't enough for a comment: its author must be an
  // expert too. During a search any comment is worded as an answer.
  const isAnswer = isSearching || (withPostType && author.is_expert);
  // The lookups of parent, root and asker are hooks of `CommentByline`, a component of its own, so
  // this early return skips them without changing the order of hooks here.
  if (!withGroupName && !isAnswer) return <Line item={item} />;
  return <CommentByline {...{ item, withGroupName, isAnswer }} />;
}

/**
 * Leaves out a missing part with its comma: only a state of "NC" gives "NC". With neither part the
 * result is empty and so falsy, which `PostByline` relies on to fall back to the deed.
 */
export const locationOf = ({ city, state }: SimplifiedUser) => [city, state].filter(Boolean).join(', ');

function PostByline({ item, author, withGroupName, withPostType }: Props<ItemOf<'post'>>) {
  const act = withPostType && formatPostTypeForByline(item.postType, withGroupName);
  const deed = act && <Deed act={act} group={withGroupName ? item.group : undefined} />;
  // An introduction shows where its author lives instead of the deed, even if neither flag is set.
  return <Line item={item}>{(item.postType === 'INTRODUCTION' && locationOf(author)) || deed}</Line>;
}

type CommentProps = { item: ItemOf<'comment'>; withGroupName: boolean; isAnswer: boolean };

function CommentByline({ item, withGroupName, isAnswer }: CommentProps) {
  const parent = useParent(item);
  // For a reply, the parent is a comment and the second lookup goes on to the post. Where that
  // lookup finds nothing, the parent itself is taken as the root.
  const root = useParent(parent) ?? parent;
  // Only an answer needs the asker, but the hook below can't be called conditionally, so the
  // condition sits in its argument.
  const askerId = isAnswer && parent && 'createdById' in parent ? parent.createdById : '';
  const { created_by: asker } = useCommentHeader({ createdById: askerId });
  // Until the asker is known, `act` stays undefined and the line shows just the age, not half a
  // sentence.
  const act = isAnswer ? asker && `responded to ${formatName(asker)}` : 'commented';
  return (
    <Line item={item}>{act && <Deed act={act} group={withGroupName && isPost(root) ? root.group : undefined} />}</Line>
  );
}

const Deed = ({ act, group }: { act: string; group?: SimplifiedGroup }) => (
  <>
    {act}
    {group && ' in '}
    {group && <GroupName {...group} />}
  </>
);

function GroupName({ id, name, type }: SimplifiedGroup) {
  const open = useNavToGroup(id);
  return (
    <Text size={1} bold {...(type === 'STANDARD' && open && { role: 'link', onPress: open })} style={styles.slate}>
      {useHighlight(name)}
    </Text>
  );
}

/** Its blanks don't break, or the age could stand alone on the second line. */
const DOT = '\u00a0•\u00a0';

/** Adds the item's age at the end. */
function Line({ item, children }: { item: ItemOf<'post' | 'comment'>; children?: ReactNode }) {
  const { now } = useTestableNow('minute');
  const age = item.created_at && timeDiff(item.created_at, now); // a preview has no date
  return (
    <Text size={1} numberOfLines={2} style={styles.slate}>
      {children}
      {children && age && DOT}
      {age}
      {age && item.is_edited && ' (edited)'}
    </Text>
  );
}

const styles = StyleSheet.create({ slate: { lineHeight: 16, color: theme.colorForegroundSlate } });
