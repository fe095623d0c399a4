import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

// Colours that the app keeps although their contrast falls short, as [foreground, background].
const keptColours: [string, string][] = [
  ['#ffffff', '#ef563c'], // a count beside a menu's entry
];

type Violations = Awaited<ReturnType<AxeBuilder['analyze']>>['violations'];

const isKept = ({ any }: Violations[number]['nodes'][number]) =>
  any.some(({ data }) => keptColours.some(([text, back]) => data?.fgColor === text && data?.bgColor === back));

/** Checks what the page shows now against WCAG 2.2 AA. */
export async function checkAccessibility(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
    .analyze();
  const found = violations.flatMap(({ id, help, nodes }) =>
    nodes
      .filter((node) => id !== 'color-contrast' || !isKept(node))
      .map(({ html, failureSummary }) => `${help}: ${html}\n${failureSummary}`),
  );
  expect(found, 'accessibility').toEqual([]);
}
