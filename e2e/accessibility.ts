import { expect, type Page } from '@playwright/test';
import axe, { type NodeResult } from 'axe-core';

// Colours from the design whose contrast is too low, as [foreground, background].
const keptColours: [string, string][] = [
  ['#ffffff', '#ef563c'], // the count in a menu row
  ['#ef563c', '#fef8ef'],
  ['#ef563c', '#ffffff'],
  ['#06748d', '#d0ecf0'], // the count of the reaction that the user has chosen
  ['#ded9d6', '#ffffff'], // placeholders
  ['#cbc3bf', '#ffffff'],
  ['#65676b', '#ded9d6'], // weekdays that aren't selected
];

const kept: Record<string, (fault: NodeResult) => boolean> = {
  'color-contrast': ({ any }) =>
    any.some(({ data }) => keptColours.some(([text, back]) => data?.fgColor === text && data?.bgColor === back)),
  // The label has the full number where the text has a short one: "1090" for "1k".
  'label-content-name-mismatch': ({ html }) => /aria-label="[^"]*\d/.test(html),
};

async function findFaults(page: Page) {
  const violations = await page.evaluate(async () => {
    const levels = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'];
    return (await window.axe.run({ runOnly: levels, resultTypes: ['violations'], iframes: false })).violations;
  });
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.filter((node) => !kept[id]?.(node)).map(({ html, failureSummary }) => `${help}: ${html}\n${failureSummary}`),
  );
}

const TOAST_MS = 5000; // with its way in and out

/** Checks the visible page against WCAG 2.2 AA. */
export async function checkAccessibility(page: Page, place = 'the page') {
  // @axe-core/playwright would open another page for each check.
  if (await page.evaluate(() => !('axe' in window))) await page.evaluate(axe.source);
  let found = await findFaults(page);
  // A toast may cover half of what is below it, for as long as it shows.
  for (const start = Date.now(); found.length && Date.now() - start < TOAST_MS; found = await findFaults(page))
    await page.waitForTimeout(500);
  expect.soft(found, `accessibility of ${place}`).toEqual([]);
}

declare global {
  interface Window {
    axe: typeof axe;
  }
}
