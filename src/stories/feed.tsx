import { Fragment } from 'react';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { makeArticle } from '@/devtools/records/articles';
import { makeGroup, TEST_MINIMAL_EXPERT_GROUP } from '@/devtools/records/groups';
import { TEST_INTERNAL_EXPERT_USER } from '@/devtools/records/people';
import { tile } from '@/devtools/records/pictures';
import { makePost } from '@/devtools/records/posts';
import { drawFeedItem } from '@/feed/drawings';
import type { SharedFeedItem } from '@/feed/feedItems';
import { makeGroupItem } from '@/feed/groupItem';
import { useSharedFeedHooks } from '@/feed/useSharedFeedHooks';
import { FilterModal } from '@/screens/search/filter/FilterModal';
import { storiesOf } from './registry';
import { Scroll } from './storyInfo';

const Items = ({ items }: { items: SharedFeedItem[] }) => {
  const tools = useSharedFeedHooks();
  return (
    <Scroll>
      {items.map((item, index) => (
        <Fragment key={index}>{drawFeedItem(item, tools)}</Fragment>
      ))}
    </Scroll>
  );
};

const topic = {
  id: 'mock-topic',
  name: 'Homework and everything around it at home',
  created_at: '2026-01-01',
  updated_at: '2026-01-01',
  is_user_subscribed: false,
  is_ltd: false,
};

const below = { paddingBelow: 'sizeSpacer4' } as const;

const groups = [
  makeGroup({ id: 'ochre', color: undefined }),
  makeGroup({ id: 'blue', name: 'ADHD' }),
  makeGroup(TEST_MINIMAL_EXPERT_GROUP),
];

const summary: GroupSummary = {
  id: 'news',
  name: 'The in-between years: middle school and on',
  hero_img: '',
  tile_img: tile,
  is_user_subscribed: true,
  posts: [makePost({ id: 'mock-post-01' }), makePost({ id: 'mock-post-02', title: '' })],
  reason: 'ADHD',
  num_new_posts: 12,
  expert: false,
  groupType: 'STANDARD',
};

storiesOf('Modules')
  .add('FeedTexts', () => (
    <Items
      items={[
        { type: 'section_name', title: 'Latest from your experts', ...below },
        { type: 'load_more', kind: 'EXPERT', title: 'More from your experts', isFullWidth: true, ...below },
        { type: 'load_more', kind: 'EXPERT', title: 'Load more', loading: true, ...below },
        { type: 'updates_module', numPosts: 12, numGroups: 3, ...below },
        { type: 'error', title: 'Home', message: 'The connection was lost.', ...below },
        { type: 'loading', title: 'Loading…', ...below },
      ]}
    />
  ))
  .add('Filter', () => <Items items={[{ type: 'filter', ...below }]} />)
  .add('FilterModal', () => <FilterModal />)
  .add('LowEngagement', () => (
    <Items
      items={[
        {
          type: 'low_engagement',
          title: 'These parents are still waiting',
          info: 'A heart takes a second, and tells them that somebody has read it.',
          posts: [makePost({ id: 'mock-post-01' }), makePost({ id: 'mock-post-02' })],
          ...below,
        },
      ]}
    />
  ))
  .add('Topics', () => (
    <Items
      items={[
        { type: 'topic_header', topic, relatedTopicName: 'ADHD', ...below },
        { type: 'more_on_topic', topic, ...below },
        { type: 'browse_all_topics', ...below },
      ]}
    />
  ))
  .add('Groups', () => (
    <Items
      items={[
        {
          type: 'groups',
          header: 'Most active groups',
          callToAction: { title: 'See all', action: 'popular_groups' },
          groups,
          ...below,
        },
        { type: 'your_groups_feed', which: 'your_groups', ...below },
        ...groups.map((group) => makeGroupItem(group)),
      ]}
    />
  ))
  .add('GroupsAndPosts', () => (
    <Items
      items={[
        {
          type: 'groups_and_posts_carousels',
          title: 'Latest from your groups',
          hideReason: false,
          groups: [summary, { ...summary, id: 'quiet', reason: '', posts: [], num_new_posts: 1 }],
          ...below,
        },
      ]}
    />
  ))
  .add('MyGroups', () => (
    <Items
      items={[
        {
          type: 'my_groups',
          info: 'There are no updates in your groups.',
          title: 'Start a conversation!',
          groups,
          ...below,
        },
      ]}
    />
  ))
  .add('Expert', () => (
    <Items
      items={[
        {
          type: 'expert',
          topic,
          user: TEST_INTERNAL_EXPERT_USER,
          activity: [
            { type: 'Post', post: makePost({ id: 'mock-post-01' }) },
            { type: 'article', article: makeArticle({ id: 'mock-article' }) },
          ],
          ...below,
        },
        { type: 'expert_group', title: 'Amara’s group', group: TEST_MINIMAL_EXPERT_GROUP, ...below },
      ]}
    />
  ));
