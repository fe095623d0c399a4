// npm run stories -- [--only Primitives] [--file sheet.png] [--long] [--width 320]
// Pictures of all stories on one sheet; --long doubles their texts. Needs `npm start`.
import { parseArgs } from 'node:util';
import { eachStory } from '../e2e/stories';
import { openBrowser } from './browser.mjs';

const { values } = parseArgs({
  options: {
    only: { type: 'string', default: '' },
    file: { type: 'string', default: 'test-results/stories.png' },
    long: { type: 'boolean', default: false },
    width: { type: 'string', default: '390' },
  },
});
const width = Number(values.width);

const { app, browser } = await openBrowser();

function doubleTexts() {
  const story = [...document.querySelectorAll('[role=status]')].at(-1)!.parentElement!.previousElementSibling!;
  const texts = document.createTreeWalker(story, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    if (/\w\w/.test(node.data)) node.data += ` ${node.data}`;
  }
}

async function figuresOf(part: string) {
  const page = await browser.newPage({ baseURL: app, viewport: { width, height: 844 } });
  page.setDefaultTimeout(120_000); // a slow machine may take a minute to bundle the stories the first time
  const figures: string[] = [];
  // Longer than the 300 ms for which React may hold back loaded content.
  await eachStory(page, part, 350, async (name) => {
    if (!name.includes(values.only)) return;
    if (values.long) await page.evaluate(doubleTexts);
    const picture = await page.screenshot({ clip: { x: 0, y: 0, width, height: 790 } });
    figures.push(`<figure>${name}<img src="data:image/png;base64,${picture.toString('base64')}"></figure>`);
  });
  return figures;
}

const figures = (await Promise.all(['1/4', '2/4', '3/4', '4/4'].map(figuresOf))).flat();
const sheet = await browser.newPage({ viewport: { width: 6 * (width + 12) + 28, height: 800 } });
await sheet.setContent(`<style>
  body { display: flex; flex-wrap: wrap; gap: 12px; font: 14px sans-serif; background: #ccc }
  figure { margin: 0; width: ${width}px } img { display: block }
</style>${figures.join('')}`);
await sheet.screenshot({ path: values.file, fullPage: true });
await browser.close();
console.log(values.file);
