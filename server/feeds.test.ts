/*
 * Checks the feeds as a signed-in member receives them: how their pages join up, whether a long
 * feed ends, and how members' views differ. The tests share one server-side community, so it is
 * reset before each of them.
 */
import { control, userOf } from './testing';

beforeEach(() => control('reset'));

type Section = { section: string; items: { id: string; __typename: string }[] };

test('the simplified feed has five sections, and each goes on where it ended', async () => {
  const maya = await userOf('maya');
  const { sections }: { sections: Section[] } = await maya.read('/feeds/simplified-feed');
  expect(sections.map(({ section }) => section).sort()).toEqual([
    'COMMUNITY',
    'EXPERT',
    'INTRODUCTION',
    'RESOURCES',
    'TIPS',
  ]);
  // TIPS is left out because there is no paged list here to compare it with.
  for (const { section, items } of sections.filter((one) => one.section !== 'TIPS')) {
    const more =
      section === 'RESOURCES' ? '/feeds/combined-resources?' : `/posts/interaction-filter?filter=${section}&`;
    const whole = await maya.read(`${more}skip=0&limit=8`);
    // If a section shows 5 items, this asks for entries 6 to 8, and both parts together must equal
    // the first 8 of the whole list.
    const rest = await maya.read(`${more}skip=${items.length}&limit=3`);
    expect([...items, ...rest.items]).toEqual(whole.items);
  }
});

test('with 1,000 posts the new home feed loads to its end, each entry once', async () => {
  await control('grow', { posts: 1000 });
  const maya = await userOf('maya');
  const ids: string[] = [];
  // The number of entries so far is the next skip, and only an empty page ends the loop, so a
  // short page does not stop it early.
  for (let more = true; more;) {
    const { items } = await maya.read(`/feeds/community-home?skip=${ids.length}&limit=15`);
    ids.push(...items.map((item: Section['items'][number]) => item.__typename + item.id));
    more = items.length > 0;
  }
  // The type is part of each id, since entries of two types may share an id.
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids.filter((id) => id.startsWith('Post')).length).toBeGreaterThan(950);
});

test('each member gets what befits them', async () => {
  const seen = async (name: string) => {
    const user = await userOf(name);
    const { meta } = await user.read('/feeds/community-home?skip=0&limit=15');
    const { sections } = await user.read('/feeds/simplified-feed');
    const { data } = await user.ask('{ groupsForYou(limit: 1) { items { name } } yourTopic { topic { name } } }');
    return [meta.feed, sections.find((one: Section) => one.section === 'TIPS').items[0].id, data];
  };
  const views = await Promise.all(['maya', 'osei', 'anjali'].map(seen));
  expect(views.map(([journey]) => journey)).toEqual(['CRITICAL_LATE', 'DEFAULT', 'CRITICAL_EARLY']);
  // A Set compares objects by identity, so the views are turned into text first.
  expect(new Set(views.map((view) => JSON.stringify(view))).size).toBe(3);
});

test('unknown parameters get an answer that says so', async () => {
  const maya = await userOf('maya');
  expect(await maya.read('/feeds/community-home?feed=NONE')).toEqual({ message: expect.stringContaining('NONE') });
});
