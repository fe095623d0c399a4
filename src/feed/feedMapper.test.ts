import { sharedFeedKeyExtractor, type SharedFeedItem } from './feedItems';
import { feedMapper, feedOrError } from './feedMapper';

const paddingBelow = 'sizeSpacer3';
const header = (id: string): SharedFeedItem => ({ type: 'simple_header', id, title: id, paddingBelow });
const selected: SharedFeedItem = { type: 'selected_for_you', title: '', paddingBelow };
const introductions: SharedFeedItem = { type: 'meet_the_community', postsIds: [], paddingBelow };

const [cream, peach] = ['colorBackgroundPageCreamLite', 'colorBackgroundHighPeachTint'];
const describeItem = (item: SharedFeedItem) =>
  item.type === 'border'
    ? `${item.divider} ${item.fromBackgroundColor} ${item.toBackgroundColor}`
    : `${item.id ?? item.type} ${item.backgroundColor}`;

test('sections take turns on two bands, each behind a divider that leads from the band above', () => {
  const own: SharedFeedItem = { ...header('b'), backgroundColor: 'alt' };
  const sections = [[header('a')], [null], [[own, header('c')]], [header('d')], [header('e')]];
  expect(feedMapper(sections, 'alt').map(describeItem)).toEqual([
    `wave ${cream} ${peach}`,
    'a alt',
    `triangle ${peach} ${cream}`,
    'b alt',
    'c primary',
    `slope ${cream} ${peach}`,
    'd alt',
    `wave2 ${cream} ${peach}`, // hangs from the top, so its colours are swapped
    'e primary',
  ]);
});

test('a section without a divider shares the band above; after a gradient the divider starts from its colour', () => {
  const newHome = feedMapper([[selected], [header('a')]], 'alt', { undivided: ['selected_for_you'], offset: -1 });
  expect(newHome.map(describeItem)).toEqual(['selected_for_you alt', `triangle ${peach} ${cream}`, 'a primary']);

  const simplified = feedMapper([[header('a')]], 'primary', { offset: 1, noDividers: true });
  expect(simplified.map(describeItem)).toEqual(['a alt']);

  const [, gradient, divider] = feedMapper([[introductions], [header('a')]], 'alt');
  expect(gradient).toMatchObject({ index: 0, gradients: 1 });
  expect(describeItem(divider!)).toBe(`triangle colorStaticPeach ${cream}`);
});

test('a failed section says so in its place', () => {
  const section = [header('a')];
  expect(feedOrError('topics', section, undefined)).toBe(section);
  expect(feedOrError('topics', section, new Error('No route'))).toMatchObject([
    { type: 'error', title: 'Error with section topics', message: 'No route' },
  ]);
  expect(feedOrError('topics', section, 'thrown')).toMatchObject([{ message: 'An unknown error' }]);
});

test('items keep their keys when others come before them', () => {
  const article: SharedFeedItem = { type: 'article', articleId: 'a1', paddingBelow };
  expect(sharedFeedKeyExtractor(article, 1)).toBe(sharedFeedKeyExtractor(article, 7));
  const search: SharedFeedItem = { type: 'search_module', paddingBelow };
  expect(sharedFeedKeyExtractor(search, 4)).not.toBe(sharedFeedKeyExtractor(search, 9));
});
