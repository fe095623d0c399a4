/*
 * Tests the resources and the saved list: guides, printables, the behavior coach, and what happens
 * when sections fail or saved items are taken off. Links are checked through the clipboard, which
 * a shared helper empties, fills by pressing Share and reads. Where a list moves or draws rows
 * late, the tests wait for it to settle before they act or count. The last test visits four pages
 * in a narrow window and measures their texts.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './world';

const RESOURCES = '/community-app/resources';
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tile = (page: Page, title: string) => page.getByRole('button', { name: `Guide for ${title} Learning` });

/** Presses "Share" and returns the shared text, which browsers without a share sheet copy. */
async function share(page: Page) {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  // Empties the clipboard first; otherwise the poll below could be satisfied by the link of an
  // earlier call.
  await page.evaluate(() => navigator.clipboard.writeText(''));
  await page.getByRole('button', { name: 'Share' }).click();
  const read = () => page.evaluate(() => navigator.clipboard.readText());
  await expect.poll(read).toContain('/community-app/');
  // Cuts out the path up to the next space, so that the result doesn't depend on the host: a text
  // ending in "/community-app/resources/seasonal-1" gives just that. The poll has already made
  // sure that there is a match.
  return (await read()).match(/\/community-app\/\S*/)![0];
}

test('a guide is read from its top, leads on and back, and its link opens just that', async ({ page, world }) => {
  await world.enterAs('maya', RESOURCES);
  await tile(page, 'Dyslexia').click();
  const title = heading(page, 'Dyslexia');
  await expect(title).toBeInViewport();

  const tips = page.getByText('Expand all');
  await tips.click();
  await page.getByRole('button', { name: 'Read more' }).first().click();
  await expect(page.locator('iframe')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  // The tips that were opened must still be open after the web page is closed.
  await expect(page.getByText('Collapse all')).toBeVisible();

  await page.mouse.move(200, 400);
  // The closing web page still catches the mouse wheel.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    // The short timeout lets a lost turn of the wheel be repeated soon, instead of using up the
    // time on one attempt.
    await expect(heading(page, 'Dive deeper:')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await page.mouse.wheel(0, -3000);
  const link = await share(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await tile(page, 'ADHD').click();
  await expect(heading(page, 'ADHD')).toBeInViewport();
  // The tips of this guide start closed, although those of the guide before were opened.
  await expect(tips).toBeVisible();

  // Plays the press on a push message that carries the shared link, while the other guide is open.
  await page.evaluate((to) => window.pushMessage('pressed', { data: { link: to } }), link);
  await expect(title).toBeInViewport();
  // Back leads from the linked guide to the tiles, not to the guide that was open before.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(tile(page, 'Dyslexia')).toBeVisible();
});

test('a section that is off is never asked for, and one that fails or never answers covers no other', async ({
  page,
  world,
}) => {
  await world.control('gates', { parent_teacher_conference: false });
  // The first request for a section gets an error, the second is held for ten minutes, longer than
  // the checks here wait. Further ones are answered as usual.
  await world.control('rules', [
    { operation: 'PrintableDownloads', times: 1, status: 500 },
    { operation: 'PrintableDownloads', times: 1, delay: 600_000 },
  ]);
  await world.enterAs('maya', RESOURCES);
  await expect(tile(page, 'ADHD')).toBeVisible();
  await expect(heading(page, 'Summer days')).toBeVisible();
  // Just the section that failed shows this text; the one still waiting must not.
  await expect(page.getByText('We are working on this section.')).toHaveCount(1);
  const sections = (await world.control('requests'))
    .filter(({ operation }: any) => operation === 'PrintableDownloads')
    .map(({ variables }: any) => variables.section);
  // Shows that sections were asked for at all, without which the next check would pass for an
  // empty list.
  expect(sections).toContain('seasonal-resource-3');
  expect(sections).not.toContain('pta');
});

test('a printable opens and can be sent, and so can its section', async ({ page, world }) => {
  await world.enterAs('maya', `${RESOURCES}/seasonal-1`);
  expect(await share(page)).toBe(`${RESOURCES}/seasonal-1`);
  await page.getByRole('link', { name: 'School bag check' }).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /school-bag-check\.pdf/);
  // The section under the opened printable has a Share button as well; the last one belongs to the
  // printable.
  await page.getByRole('button', { name: 'Share' }).last().click();
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toContain('/downloads/school-bag-check.pdf');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(heading(page, 'Back to school')).toBeVisible();
});

test('the behavior coach answers for the chosen age and behavior, also at the second try', async ({ page, world }) => {
  await world.enterAs('maya', `${RESOURCES}/behavior-coach`);
  const find = page.getByRole('button', { name: 'Find some tips' });
  // Neither the age nor the behavior is chosen yet, and the search needs both.
  await expect(find).toBeDisabled();
  await page.getByRole('combobox', { name: /grade level/ }).selectOption('Preschool');
  await page.getByRole('combobox', { name: /challenge/ }).selectOption('Argues and talks back');
  await find.click();
  const tip = page.getByRole('button', { name: 'Offer two real choices' });
  // The focus moves to the first tip, so that keyboard and screen reader users land on the answer.
  await expect(tip).toBeFocused();
  await expect(tip).toBeInViewport({ ratio: 1 });
  await tip.click();
  await expect(page.getByText('Small children argue because they want a say.')).toBeVisible();
  await page.getByRole('combobox', { name: /challenge/ }).selectOption('Avoids schoolwork');
  await world.control('rules', { operation: 'BehaviorCoachTips', times: 1, error: 'Try later' });
  await find.click();
  await page.getByRole('button', { name: 'Try again' }).click();
  // The tips for the new choice have replaced the old ones, and the focus moves after a second try
  // as well.
  await expect(page.getByRole('button', { name: 'Hide the practice in play' })).toBeFocused();
  expect(await share(page)).toBe(`${RESOURCES}/behavior-coach`);
});

test('what is saved can be taken off, and is back when the server refuses', async ({ page, world }) => {
  const savedArticles = ['calmer-mornings', 'adhd-at-home'];
  await world.control('members/maya', { savedArticles });
  await world.enterAs('maya', '/community-app/profile');
  await page.getByRole('button', { name: 'Saved' }).click();
  await page.getByRole('tab', { name: 'Articles 2 results' }).click();
  const remove = page.getByRole('button', { name: 'Un-Bookmark this article' }).first();
  await world.control('rules', { operation: 'UnbookmarkArticle', times: 1, error: 'Try later' });
  // The refused request must bring the count back to 2; the same press then works, as the rule was
  // for one request.
  await remove.click();
  await expect(page.getByText(/having trouble completing/)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Articles 2 results' })).toBeVisible();
  await remove.click();
  await expect(page.getByRole('tab', { name: 'Articles 1 results' })).toBeVisible();
  await expect.poll(async () => (await world.control('members/maya', {})).savedArticles).toHaveLength(1);
});

test('a saved post that is taken off leaves its neighbour there once; the list opens at what was saved last', async ({
  page,
  world,
}) => {
  // Keeps the list as it was, for the expected counts and for saving the removed post again.
  const { savedPosts } = await world.control('members/maya', {});
  await world.enterAs('maya', '/community-app/profile');
  const open = page.getByRole('button', { name: 'Saved' });
  const posts = page.getByRole('article');
  await open.click();
  await expect(posts.nth(2)).toBeVisible();
  for (const name of ['Articles', 'Posts']) {
    await page.waitForTimeout(1000); // until the rows beyond the screen are drawn, too
    await page.getByRole('tab', { name }).click();
  }
  await page.waitForTimeout(1000);
  // The label is read before the removal, since the second post then moves up to the first place.
  const next = await posts.nth(1).getAttribute('aria-label');
  await page.getByRole('button', { name: 'Remove from my list' }).first().click();
  await expect(page.getByRole('tab', { name: `Posts ${savedPosts.length - 1} results` })).toBeVisible();
  await page.waitForTimeout(1000); // until the list is at rest
  // Looks for articles with exactly this label: 0 would mean that the neighbour vanished with the
  // removed post, 2 that it is drawn twice.
  await expect(posts.and(page.getByLabel(next!, { exact: true }))).toHaveCount(1);

  await page.getByRole('button', { name: 'Back' }).click();
  await world.control('members/maya', { savedPosts }); // saves it again, on another device
  await open.click();
  // The tabs stand above the posts, so seeing them means that the list opened at its top, not
  // where it was left.
  await expect(page.getByRole('tab', { name: `Posts ${savedPosts.length} results` })).toBeInViewport();
});

test('on the narrowest phones no line is cut', async ({ page, world }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await world.enterAs('maya', RESOURCES);
  // The second text of each pair has to be on the page before anything is measured; a page still
  // loading would have no lines to find cut.
  const pages: [address: string, last: string][] = [
    ['', 'Holidays and travel'],
    ['/guide/written-expression', 'Dive deeper:'],
    ['/behavior-coach', 'Behavior Coach'],
    ['/printable-downloads', 'School and homework'],
  ];
  for (const [address, last] of pages) {
    await page.goto(RESOURCES + address);
    await expect(page.getByText(last).last()).toBeAttached();
    const cut = await page.evaluate(() =>
      [...document.querySelectorAll('[dir=auto]')]
        .filter((text) => text.scrollWidth > text.clientWidth + 1 && getComputedStyle(text).display !== 'inline')
        .map((text) => text.textContent),
    );
    // The address is given as the message, so that a failure tells which of the pages has the cut
    // text.
    expect(cut, address).toEqual([]);
  }
});
