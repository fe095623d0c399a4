/*
 * Draws an expert above a carousel of that expert's activity, as a single feed item in one band.
 */
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import type { ExpertActivityItem } from '../feedItems';
import type { FeedKind } from '../feedKind';
import { ExpertActivityCarousel } from '../modules/ExpertActivityCarousel';
import { ExpertModule } from '../modules/ExpertModule';

declare module '../feedItems' {
  interface FeedKinds {
    expert: { topic: SimplifiedTopic; user: SimplifiedUser; activity: ExpertActivityItem[] };
  }
}

export const expert: FeedKind<'expert'> = {
  box: 'band',
  // The fragment keeps both modules in the same item, so they share its background and no divider
  // can fall between them. The carousel takes its bookmark and resource handlers from the feed.
  draw: ({ topic, user, activity }, { bookmarkOrUnbookmarkArticle, onPressResource }) => (
    <>
      <ExpertModule topic={topic} user={user} />
      <ExpertActivityCarousel
        activity={activity}
        onPressBookmark={bookmarkOrUnbookmarkArticle}
        onPressResource={onPressResource}
      />
    </>
  ),
};
