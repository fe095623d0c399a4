/*
 * Turns an activity into the parts of its row: what was done, in which group, the text, its age
 * and where a press leads. For a comment it looks up the parent, and the parent's own parent,
 * because the sentence names the author answered and the group of the post above.
 */
import type { PostType } from '@/base/enums';
import { formatName } from '@/base/text';
import { activityTimeDiff, readMoment } from '@/base/time';
import { useCommentHeader } from '@/cards/item/author';
import { isComment, isPost, isPrompt, isReply, type ContentItem } from '@/cards/item/contentItem';
import { useParent } from '@/cards/item/thread';
import { useMergeNavigation } from '@/navigation/hooks';
import type { Activity } from './YourActivityHooks';

/**
 * A post type without an entry yields no title, and the row then starts with the group.
 */
const deeds: Partial<Record<PostType, string>> = {
  GENERAL: 'Created a post',
  VENTING: 'Needed to vent',
  QUESTION: 'Asked a question',
  RECOMMENDATION: 'Needs a recommendation',
};

/** What the user did, such as "Commented on …". */
function describe(item: Activity, parent: ContentItem | null | undefined, author: string) {
  if (isPost(item)) return deeds[item.postType];
  // Tips are handled before the author check because no author is looked up for them.
  if (isPrompt(parent)) return `Commented on ${parent.title}’s tip`;
  if (!author) return undefined; // still loading, or deleted
  if (isPost(parent)) return `Commented on ${author}’s post`;
  if (isComment(parent)) return `Replied to ${author}’s comment`;
}

function useOnPress(item: Activity) {
  const { navigate } = useMergeNavigation();
  if (isPost(item)) return () => navigate('PostScreen', { post: item });
  if (isReply(item)) return () => navigate('RepliesScreen', { reply: item });
  // A comment on anything but a post gets no handler, so its row can't be pressed.
  return item.parent_type === 'Post' ? () => navigate('RepliesScreen', { comment: item }) : undefined;
}

export function useYourActivityCell(item: Activity) {
  const parent = useParent(item);
  // For a reply this climbs from the comment to its post. A comment directly on a post has no
  // grandparent, so the parent itself is used.
  const thread = useParent(parent) ?? parent;
  const createdById = isPost(parent) || isComment(parent) ? parent.createdById : '';
  const { created_by, loading } = useCommentHeader({ createdById });
  const title = describe(item, parent, formatName(created_by));
  const post = isPost(item) ? item : thread;
  return {
    /** Whether it isn't known yet what the text answers. */
    isLoading: !isPost(item) && (parent === undefined || (loading && !created_by)),
    title,
    group: (isPost(item) || title) && isPost(post) ? post.group.name : undefined,
    body: item.body,
    time: activityTimeDiff(readMoment(item.created_at)),
    onPress: useOnPress(item),
  };
}
