/*
 * Checks how the resource mappers treat incomplete server data: which faults cost one part, which
 * refuse the whole, and which are logged. The fixtures build on one another, from article and link
 * through tip and behavior to a full guide, and the cases change single fields of them. A refused
 * value shows up as an object with `__dev__reason`.
 */
import type { ResourceCenterLTDFragment } from '../types';
import { cleanBehaviorCoachTipsV2, cleanBehaviorCoachV2 } from './behaviorCoachMapper';
import { cleanLTDV2 } from './guideMapper';
import { cleanPrintableDownloadsV2, cleanResourceSectionV2 } from './printableMapper';
import { cleanMinimalLTDsV2 } from './resourceMapper';

test('one bad guide hides no other', () => {
  const guide = { id: '1', title: 'ADHD', description: 'About', hero_img: 'hero.png', thumbnail_img: 'thumbnail.png' };
  const reason = 'No valid description, hero_img, id, thumbnail_img, or title';
  // The empty string is refused like a missing value. The refusal takes the guide's place in the
  // list, so the good guide stays second.
  expect(cleanMinimalLTDsV2([{ ...guide, thumbnail_img: '' }, guide])).toMatchObject([
    { __dev__reason: reason },
    guide,
  ]);
  expect(cleanMinimalLTDsV2(null)).toEqual([]);
});

const article = { id: 'a', headerImage: null, title: null, slug: null, url: null, bookmark: null };
const link = { id: 'l', url: 'https://example.org', link_text: 'Read', article };
/**
 * A link without a url is refused, which makes every list that holds it a test of how that list
 * copes.
 */
const broken = { ...link, id: 'broken', url: null };
const tip = { id: 't', title: 'Tip', description: 'Do this.', links: { items: [broken, null, link] } };
const behavior = { id: 'b', title: 'Running', description: 'Why', links: { items: [link] } };
const guide: ResourceCenterLTDFragment = {
  id: 'g',
  title: 'ADHD',
  description: 'About',
  hero_img: 'hero.svg',
  tips: { items: [tip] },
  behaviors: { items: [{ ...behavior, links: { items: [broken] } }, behavior] },
  dive_deeper_links: { items: [broken, link] },
};

test('a guide is shown without its broken parts, which are logged', () => {
  const shown = { id: 'l', url: 'https://example.org', link_text: 'Read' };
  // The tip drops its broken link without a log. The first behavior has no other link, so it goes
  // and is logged, as is the broken deeper link. The article has no title, slug or url, yet its
  // link stays, with `article` undefined.
  expect(cleanLTDV2(guide)).toMatchObject({
    tips: [{ id: 't', links: [shown] }],
    behaviors: [{ id: 'b', links: [{ ...shown, article: undefined }] }],
    diveDeeperLinks: [shown],
    devReasonLogs: [
      { __dev__reason: 'behaviors has dev reason: (No valid links)' },
      { __dev__reason: 'diveDeeperLinks has dev reason' },
    ],
  });
});

// Each row spoils one field of the good guide. One invalid tip refuses the whole guide, unlike a
// behavior whose links are all broken, and so does an empty list of behaviors.
test.each<[string, Partial<ResourceCenterLTDFragment>]>([
  ['ltd missing id || title || description || !hero_img', { hero_img: '' }],
  [
    'tips has dev reason: (no valid id, title or description)',
    { tips: { items: [tip, { ...tip, id: 't2', title: null }] } },
  ],
  ['ltd missing tips || behaviors || diveDeeperLinks', { behaviors: { items: [] } }],
])('a guide is refused: %s', (reason, fields) =>
  expect(cleanLTDV2({ ...guide, ...fields })).toMatchObject({ __dev__reason: reason }),
);

test('printables stand behind their topic; a broken one leaves the topic alone', () => {
  const section = { title: 'School', description: 'For school', image_url: 'school.png', slug: 'back-to-school' };
  const topic = (id: string, items: (typeof link)[]) => ({ id, topic: id, section, links: { items } });
  const items = [null, topic('bags', [link, { ...link, id: 'l2' }]), topic('beds', [broken as never])];
  expect(cleanPrintableDownloadsV2(items).map(({ type, id }) => `${type} ${id}`)).toEqual([
    'divider bags',
    'printable_download l',
    'printable_download l2',
    'divider beds',
  ]);
  // The index is the place in the server's list, so the null before it counts.
  expect(cleanPrintableDownloadsV2(items)[0]).toMatchObject({ index: 1 });
  const page = { skip: 0, limit: 1, items: items.slice(1) };
  expect(cleanResourceSectionV2(page)).toEqual(section);
  // Here the null comes first, and the section is read from the first item alone.
  expect(cleanResourceSectionV2({ ...page, items })).toMatchObject({ __dev__reason: 'no valid section' });
});

test('the behavior coach offers what has a name and a value, and tells what was wrong with its tips', () => {
  const age = { value: 'preschool', text: 'Preschool' };
  // An option with an empty text or a null value is dropped. The behaviors may end up empty that
  // way, but a list that arrives empty refuses the whole, as the next check shows.
  const options = { ages: [age, { ...age, text: '' }], behaviors: [{ ...age, value: null }] };
  expect(cleanBehaviorCoachV2(options)).toEqual({
    ages: [{ label: 'Preschool', value: 'preschool', key: 'preschool' }],
    behaviors: [],
  });
  expect(cleanBehaviorCoachV2({ ...options, behaviors: [] })).toMatchObject({
    __dev__reason: 'no behavior coach data',
  });
  expect(cleanBehaviorCoachTipsV2({ tips: { items: [tip, { ...tip, title: '' }] }, links: null })).toMatchObject({
    tips: [{ id: 't' }],
    links: [],
    devReasonLogs: [{ __dev__reason: 'No valid tips: (no valid id, title or description)' }],
  });
});
