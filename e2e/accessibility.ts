import { expect, type Page } from '@playwright/test';
import axe, { type NodeResult } from 'axe-core';

// Colours that the app keeps although their contrast falls short, as [foreground, background].
const keptColours: [string, string][] = [
  ['#ffffff', '#ef563c'], // a count beside a menu's entry
  ['#ef563c', '#fef8ef'],
  ['#ef563c', '#ffffff'],
  ['#06748d', '#d0ecf0'], // how many chose the reaction that is one's own
  ['#ded9d6', '#ffffff'], // placeholders
  ['#cbc3bf', '#ffffff'],
  ['#65676b', '#ded9d6'], // weekdays that are not chosen
];

const kept: Record<string, (fault: NodeResult) => boolean> = {
  'color-contrast': ({ any }) =>
    any.some(({ data }) => keptColours.some(([text, back]) => data?.fgColor === text && data?.bgColor === back)),
  // A label says in full the number that the text shortens: "1090" for "1k".
  'label-content-name-mismatch': ({ html }) => /aria-label="[^"]*\d/.test(html),
};

async function findFaults(page: Page) {
  const violations = await page.evaluate(async () => {
    const levels = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
    return (await window.axe.run({ runOnly: levels, resultTypes: ['violations'], iframes: false })).violations;
  });
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.filter((node) => !kept[id]?.(node)).map(({ html, failureSummary }) => `${help}: ${html}\n${failureSummary}`),
  );
}

/** Checks what the page shows now against WCAG 2.2 AA. */
export async function checkAccessibility(page: Page, place = 'the page') {
  // Straight in the page: the usual wrapper opens a second one for each check.
  if (await page.evaluate(() => !('axe' in window))) await page.evaluate(axe.source);
  let found = await findFaults(page);
  if (found.length) {
    await page.waitForTimeout(500); // a toast that still slides half covers what lies below it
    found = await findFaults(page);
  }
  expect.soft(found, `accessibility of ${place}`).toEqual([]);
}

declare global {
  interface Window {
    axe: typeof axe;
  }
}
