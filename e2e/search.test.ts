/*
 * Walks through search and topics as the member maya: from a word to its results, from a result to
 * a page, and back. What the local community answers is set through world.control before the
 * member enters, so the first load already meets it. The walks then act through roles and labels
 * and wait on what becomes visible. Names such as "Groups 2 results" include the count, so finding
 * a tab also checks how many results the community gave.
 */
import { scrollTo } from './scroll';
import { expect, test } from './world';

const BOX = 'What are you looking for?';

test('one word finds posts, groups and topics, and back from a result leads to them', async ({ page, world }) => {
  await world.enterAs('maya');
  await page.getByRole('button', { name: 'search' }).click();
  const box = page.getByLabel(BOX);
  await box.pressSequentially('homework');
  const asked = async () => (await world.control('requests')).filter((call: any) => call.operation === 'SearchPosts');
  // The log of requests is read while the whole word stands in the box but before Enter: typing
  // alone must not ask for posts.
  expect(await asked()).toEqual([]);
  await box.press('Enter');

  const post = page.getByRole('article', { name: 'Andrés V.' });
  await post.click();
  await expect(page.getByLabel('Share your thoughts...')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(post).toBeVisible();
  // The arrow has to restore the search as it was left, with the word in its box and the result in
  // the list.
  await expect(box).toHaveValue('homework');

  const topics = page.getByRole('tab', { name: 'Topics 1 results' });
  await topics.press('Enter');
  await page.getByRole('checkbox', { name: 'Homework and study skills' }).press('Space');
  await expect(page.getByRole('checkbox', { name: 'Following' })).toBeVisible();
  // Here the browser's own back is used instead of the arrow. The search must come back with
  // Topics selected, not with the tab that it opens on.
  await page.goBack();
  await expect(topics).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('tab', { name: 'Groups 2 results' }).click();
  const group = page.getByRole('button', { name: 'The in-between years' });
  await group.click();
  await expect(page.getByRole('heading', { name: 'The in-between years' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(group).toBeVisible();

  // The visited post, topic and group must leave nothing behind in the history: a single Back now
  // leaves the search itself.
  await page.getByRole('button', { name: 'Back' }).click();
  const other = page.getByRole('link', { name: 'Say less than you want to' });
  await other.click();
  await expect(page.getByLabel('Share your thoughts...')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(other).toBeVisible();
});

test('a search that was cut off is tried again, and one without results says what to do next', async ({
  page,
  world,
}) => {
  // With times: 1 the rule is used up by the first search, so the request that "Try again" sends
  // gets its answer.
  await world.control('rules', { operation: 'SearchPosts', times: 1, cut: true });
  await world.enterAs('maya');
  await page.getByRole('button', { name: 'search' }).click();
  const box = page.getByLabel(BOX);
  await box.fill('homework');
  await box.press('Enter');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('tab', { name: 'Posts 3 results' })).toBeVisible();

  await box.fill('xyzzy');
  await box.press('Enter');
  await expect(page.getByText('No results found')).toBeVisible();
  // Emptying the box is enough to return to the topics; no Enter is pressed here.
  await box.fill('');
  await expect(page.getByRole('heading', { name: 'Browse by topic' })).toBeVisible();
});

test('a topic followed on its page is among those that the member follows; long names fit small phones', async ({
  page,
  world,
}) => {
  const name = 'Homework, screens and everything at home';
  await page.setViewportSize({ width: 320, height: 640 });
  // Both answers need the long name, the one that fills the pill and the one for the page that it
  // opens.
  await world.control('rules', [
    { operation: 'SearchLandingQuery', set: { 'data.topics.items.0.name': name } },
    { operation: 'SelectedTopic', set: { 'data.topic.name': name } },
  ]);
  // ADHD, the topic that gets the long name, is not among these three, so there is something to
  // follow.
  await world.control('members/maya', { topics: ['sleep', 'math', 'wins'] });
  await world.enterAs('maya');
  await page.getByRole('tab', { name: 'Topics' }).click();
  const pill = page.getByRole('checkbox', { name });
  // On a screen 320 wide, a pill of at most 280 leaves 40 for the margins. A long name has to wrap
  // or be shortened instead of widening the pill.
  expect((await pill.boundingBox())!.width).toBeLessThanOrEqual(280);
  await pill.click();
  await page.getByRole('checkbox', { name: 'Follow' }).click();
  await expect(page.getByRole('checkbox', { name: 'Following' })).toBeVisible();

  // Without the rules the topic has its own name again, which is how the last line can look for it
  // as ADHD.
  await world.control('rules', []);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Your profile').click();
  await page.getByText('Topics you follow').click();
  await expect(page.getByRole('checkbox', { name: 'ADHD' })).toBeChecked();
});

test('a topic that is opened from a group of another one starts at its top', async ({ page, world }) => {
  await world.control('gates', { SimplifiedHome: false });
  await world.enterAs('maya');
  await page.getByRole('tab', { name: 'Topics' }).click();
  await page.getByRole('checkbox', { name: 'Confidence' }).click(); // loaded, it shows without a spinner later
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('checkbox', { name: 'ADHD' }).click();
  // The topic page must be left while it is scrolled down, or the next topic would start at its
  // top in any case.
  await scrollTo(page, 'Related articles');
  await page.getByRole('button', { name: 'Raising kids with ADHD', exact: true }).click();
  await page.getByText('Group info').click();
  await page.getByRole('checkbox', { name: 'Confidence' }).click();
  // Being visible is not enough here, since an element above the visible part also counts as
  // visible. Only the viewport check shows that the page starts at its top.
  await expect(page.getByRole('link', { name: 'Topic, Confidence' })).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Back' })).toBeInViewport();
});

test('the community tab holds the member’s topics, and a search that its feed offers', async ({ page, world }) => {
  // With this gate off, the second tab is Community; the walks that leave it alone find Exercises
  // there.
  await world.control('gates', { behavioral_health: false });
  await world.enterAs('maya');
  await page.getByRole('tab', { name: 'Community' }).click();
  const offer = page.getByLabel('Search groups and topics');
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the feed
  // first.
  await page.mouse.move(200, 400);
  // Each attempt scrolls 400 further and waits up to 200 ms for the field, until it has come into
  // view.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(offer).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await offer.fill('reading');
  await offer.press('Enter');
  await expect(page.getByRole('tab', { name: /^Topics 1 results/ })).toBeVisible();
});

test('a group shows what the member has chosen to see', async ({ page, world }) => {
  await world.enterAs('maya', '/community-app/groups/g-adhd');
  await page.getByRole('button', { name: 'Sort & Filter' }).click();
  await page.getByRole('checkbox', { name: 'Needs to vent' }).press('Space');
  await page.getByRole('radio', { name: 'Most popular' }).press('Space');
  await page.getByRole('button', { name: 'Show posts' }).click();
  await expect(page.getByLabel('Currently sorted by: Most popular')).toBeVisible();
  await expect(page.getByText(/needs to vent/).first()).toBeVisible();
  // A count of zero would also hold for a list that is still empty, so the line above first waits
  // for a post that matches the filter.
  await expect(page.getByText(/has a question/)).toHaveCount(0);
});
