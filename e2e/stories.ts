import type { Page } from '@playwright/test';

/** Opens all stories, or a part of them such as "2/4", and calls `look` when a story hasn't changed for `quiet` ms. */
export async function eachStory(page: Page, part: string, quiet: number, look: (name: string) => Promise<void>) {
  let loading = 0;
  page.on('request', () => loading++);
  page.on('requestfinished', () => loading--);
  page.on('requestfailed', () => loading--);
  await page.goto(`/?storybookPage=turbo ${part}`);
  const place = page.getByRole('status').last(); // the last one, since a story may have its own
  for (;;) {
    do await page.evaluate(settle, quiet);
    while (loading);
    const [name, at, count] = (await place.innerText()).split(/, | of /);
    await look(name!);
    if (at === count) return;
    await page.getByRole('button', { name: 'Next story' }).dispatchEvent('click'); // a story's modal may cover the button
  }
}

const settle = (quiet: number) =>
  new Promise<void>((resolve) => {
    let timer = setTimeout(resolve, quiet);
    new MutationObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(resolve, quiet);
    }).observe(document.body, { attributes: true, childList: true, subtree: true });
    setTimeout(resolve, 600); // for stories with endless animations
  });
