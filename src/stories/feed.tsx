import { thumbnail } from '@/devtools/records/pictures';
import { makePost } from '@/devtools/records/posts';
import { drawFeedItem } from '@/feed/drawings';
import type { SharedFeedItem } from '@/feed/feedItems';
import { useAnnouncements } from '@/feed/useAnnouncements';
import { useSharedFeedHooks } from '@/feed/useSharedFeedHooks';
import { FilterModal } from '@/screens/search/filter/FilterModal';
import { storiesOf } from './registry';
import { Scroll } from './storyInfo';

type GuideLook = [title: string, description: string, backgroundColor: string, borderColor: string];

const guides: Record<string, GuideLook> = {
  BehaviorCoach: ['Behavior Coach', 'What is behind the behavior? Find a way to answer it.', '#F6EED9', '#E2B577'],
  ResourceCenter: ['Visit our Resource Center', 'Read. Print. Breathe.', '#FEF8EF', '#E2B577'],
  ADHD: ['ADHD 101', 'It is not a lack of effort. See what it is, and what helps.', '#FE9378', '#06748D'],
  Dyslexia: ['Dyslexia 101', 'Reading can be hard for bright children. Start here.', '#D0ECF0', '#06748D'],
  Dyscalculia: ['Dyscalculia 101', 'Some minds meet numbers late. Start here.', '#FED1C8', '#FE9378'],
  Executive: ['Executive Functioning 101', 'Starting, planning, stopping. Help for all three.', '#F2E3BD', '#E2B577'],
  Written: ['Written Expression Disorder 101', 'Full of ideas, and nothing on the page.', '#E2B577', '#AE864B'],
};

const guideItem = ([title, description, backgroundColor, borderColor]: GuideLook): SharedFeedItem => ({
  type: 'joriva_guide101',
  paddingBelow: 'sizeSpacer4',
  jorivaGuide101: {
    type: '101Guide',
    id: 'JorivaGuide101-1',
    title,
    description,
    cta: 'Read more',
    link: 'http://localhost/community-app/resources/guide/adhd',
    svgUrl: thumbnail,
    backgroundColor,
    borderColor,
  },
});

const Items = ({ items }: { items: SharedFeedItem[] }) => {
  const tools = useSharedFeedHooks();
  return <Scroll>{items.map((item) => drawFeedItem(item, tools))}</Scroll>;
};

const experiments = storiesOf('Experiments');
for (const [name, look] of Object.entries(guides))
  experiments.add(`Guides101${name}`, () => <Items items={[guideItem(look)]} />);

const topic = {
  id: 'mock-topic',
  name: 'Homework and everything around it at home',
  created_at: '2026-01-01',
  updated_at: '2026-01-01',
  is_user_subscribed: false,
  is_ltd: false,
};

const below = { paddingBelow: 'sizeSpacer4' } as const;

storiesOf('Modules')
  .add('ResourceCenter', () => <Items items={[{ type: 'resource_center', ...below }]} />)
  .add('MeetTheCommunity', () => (
    <Items items={[{ type: 'meet_the_community_no_gradient', postsIds: ['mock-post-01', 'mock-post-02'], ...below }]} />
  ))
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
  .add('Announcements', () => <Items items={useAnnouncements().announcements} />)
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
  .add('Search', () => <Items items={[{ type: 'search_module', ...below }]} />)
  .add('Topics', () => (
    <Items
      items={[
        { type: 'topic_header', topic, relatedTopicName: 'ADHD', ...below },
        { type: 'more_on_topic', topic, ...below },
        { type: 'browse_all_topics', ...below },
      ]}
    />
  ));
