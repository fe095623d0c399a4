import { isPost, isReply, type ContentItem } from './contentItem';
import { kindOf, type ContentAnalyticsIds } from './contentKinds';

/** An item, followed by what it is a comment on, up to the post, tip or poll. */
export type Thread = [item: ContentItem, ...above: ContentItem[]];

export const getAnalyticsIds = ([item, ...above]: Thread): ContentAnalyticsIds =>
  kindOf(item).eventIds(item, above.at(-1) ?? item);

/** An item's ids for the experiment service. */
export function dataForStatsigEvent(thread: Thread) {
  const { post_id, ...ids } = getAnalyticsIds(thread);
  const root = thread.at(-1);
  if (!isPost(root)) return ids;
  const group_type = root.group.expert ? 'expert_group' : 'user_group';
  return { ...ids, group_type, ...(!isReply(thread[0]) && { post_id }) };
}

export const getPostDimension = (item: ContentItem) => kindOf(item).dimension(item);
