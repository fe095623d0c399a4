/*
 * Checks which entries of a home section survive the mapping, and which sections are refused as a
 * whole. A bad entry costs only itself, while a bad name or a missing list costs the section.
 */
import { isDevReason } from '@/base/devReasons';
import { cleanSimplifiedHomeV2 } from './simplifiedHomeMapper';

const guide = {
  __typename: 'JorivaGuide101' as const,
  id: 'g1',
  title: 'ADHD 101',
  description: 'What it is',
  cta: 'Read',
  link: 'https://example.org',
  svgUrl: 'https://example.org/a.svg',
  backgroundColor: '#fff',
  borderColor: '#000',
};
const article = { __typename: 'Article' as const, maybeId: 'a1', maybeTitle: 'Calm mornings' };

test('a section keeps what belongs to it and can be shown, in its order', () => {
  const untitled = { ...article, maybeTitle: null };
  // RESOURCES has no posts, so the type rules this one out before its broken `rich_body` is looked
  // at.
  const mistyped = { __typename: 'Post' as const, maybeId: 'p1', type: 'POST', rich_body: 5 } as object as typeof guide;
  const items = [guide, { ...guide, cta: '' }, null, untitled, mistyped, { __typename: 'Post' as const }, article];
  expect(cleanSimplifiedHomeV2({ section: 'RESOURCES', items })).toMatchObject({
    section: 'RESOURCES',
    items: [
      { type: '101Guide', id: 'g1' },
      { type: 'Article', id: 'a1', title: 'Calm mornings' },
    ],
  });
  // A section that is left without entries is still a section, not a refusal.
  expect(cleanSimplifiedHomeV2({ section: 'EXPERT', items: [guide] })).toMatchObject({ items: [] });
});

test.each([
  [null, 'null data'],
  [{ section: null, items: [] }, 'section null'],
  [{ section: 'TIPS', items: null }, 'section items null'],
  [{ section: 'toString', items: [] }, 'invalid section type'],
])('%j is refused: %s', (section, reason) => {
  const outcome = cleanSimplifiedHomeV2(section);
  // If the section is accepted, this compares false with the reason, so the test fails then too.
  expect(isDevReason(outcome) && outcome.__dev__reason).toBe(reason);
});
