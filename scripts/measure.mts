// npm run measure -- [--runs 7] [--cpu 1,4] [--late 0] [--scroll 0] [--posts 0] [--off Gate] [--more "Load more posts"]
// Start-up and scrolling of the shipped build, as medians of several runs. Figures to read, no test.
//   --cpu 1,4     slow the processor down by these factors, one series for each
//   --late 150    let every answer of the services come so many ms later, as on a phone's connection
//   --builds a,b  measure these earlier builds in turns: on a busy machine only the same minutes compare
//   --scroll 60   after the start, scroll this many screens; --more presses this button until the feed is that long
//   --posts 1000  let the community grow to so many posts; --off SimplifiedHome turns a gate off (repeatable)
import { execSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { parseArgs } from 'node:util';
import { chromium, type Browser, type Page } from '@playwright/test';
import { signInAs } from '../e2e/members';
import { findChromium } from './chromium.mjs';
import {
  scrollFeed,
  summary,
  watchDrawings,
  watchScroll,
  watchStart,
  type Scroll,
  type Start,
} from './measure-page.mjs';

const { values: options } = parseArgs({
  options: {
    runs: { type: 'string', default: '7' },
    cpu: { type: 'string', default: '1,4' },
    late: { type: 'string', default: '0' },
    builds: { type: 'string' },
    scroll: { type: 'string', default: '0' },
    posts: { type: 'string', default: '0' },
    off: { type: 'string', multiple: true, default: [] },
    more: { type: 'string' },
    usable: { type: 'string', default: '[data-testid="post-card"]' },
  },
});
const newBuild = 'dist/measure';
const builds = options.builds?.split(',') ?? [newBuild];
const firstPort = 4020;
const view = { width: 412, height: 915 }; // a mid-range Android phone
const screensPerSecond = 2;

declare global {
  interface Window {
    __start: Start;
    __scroll: Scroll;
  }
}

function buildApp() {
  console.log('Building as for the stores: a minute or two.');
  execSync(`node_modules/.bin/expo export --platform web --output-dir ${newBuild}`, {
    stdio: 'ignore',
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      LOCAL_PORT: '4000',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    },
  });
}

async function startServer(build: string, port: number) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, LOCAL_PORT: String(port), BUILD: build },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await once(server.stdout, 'data');
  const app = `http://127.0.0.1:${port}`;
  const control = (call: string, body: object) =>
    fetch(`${app}/control/127.0.0.1/${call}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  if (Number(options.posts)) await control('grow', { posts: Number(options.posts) });
  if (options.off.length) await control('gates', Object.fromEntries(options.off.map((gate) => [gate, false])));
  if (Number(options.late)) await control('rules', { delay: Number(options.late) });
  return { build, app, stop: () => server.kill() };
}

/** Presses the button at the feed's end until the feed is so long, then returns to its top. */
async function lengthen(page: Page, screens: number) {
  const more = page.getByRole('button', { name: options.more! });
  while ((await page.evaluate(scrollFeed, true)) < screens) {
    await more.tap({ timeout: 500 }).catch(() => {}); // the button isn't there yet, or is still loading
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(500); // until the last page is laid out
  await page.evaluate(scrollFeed, false);
  await page.waitForTimeout(2000);
}

async function open(browser: Browser, app: string, cpu: number) {
  const context = await browser.newContext({
    baseURL: app,
    viewport: view,
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await signInAs(page, 'maya');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: cpu });
  await page.addInitScript('globalThis.__name = (named) => named'); // esbuild adds calls of this helper, which the page lacks
  await page.addInitScript(watchStart, options.usable);
  return { context, page, devtools };
}

async function start(page: Page) {
  await page.goto('/', { waitUntil: 'commit' });
  await page.waitForFunction(() => window.__start?.usable, null, { timeout: 120_000, polling: 200 });
}

/** Counting takes time of its own, so this run is not among the measured ones. */
async function countDrawings(browser: Browser, app: string) {
  const { context, page } = await open(browser, app, 1);
  await page.addInitScript(watchDrawings);
  await start(page);
  const { drawings } = await page.evaluate(() => window.__start);
  await context.close();
  return drawings;
}

async function run(browser: Browser, app: string, cpu: number, screens: number) {
  const { context, page, devtools } = await open(browser, app, cpu);
  await start(page);
  await page.waitForTimeout(2000); // what the app still does on its own counts towards its heap
  const heap = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  const figures: Record<string, number> = { ...(await page.evaluate(summary)), 'heap MB': await heap() };
  if (screens) {
    if (options.more) await lengthen(page, screens);
    const before = await heap();
    await page.evaluate(watchScroll, options.usable);
    await devtools.send('Input.synthesizeScrollGesture', {
      x: view.width / 2,
      y: view.height / 2,
      yDistance: -screens * view.height,
      speed: screensPerSecond * view.height,
      gestureSourceType: 'mouse',
      preventFling: true,
    });
    Object.assign(figures, await page.evaluate(() => window.__scroll.end()), {
      'heap growth MB': (await heap()) - before,
    });
  }
  await context.close();
  return figures;
}

function print(title: string, runs: Record<string, number>[]) {
  console.log(`\n${title}, ${runs.length} runs: median (least to most)`);
  const show = (n = 0) => n.toFixed(n < 10 ? 1 : 0);
  for (const key of Object.keys(runs[0]!)) {
    const values = runs.map((figures) => figures[key]!).sort((a, b) => a - b);
    console.log(
      `  ${key.padEnd(26)}${show(values[values.length >> 1])}  (${show(values[0])} to ${show(values.at(-1))})`,
    );
  }
}

const executablePath = findChromium() || undefined;
if (!options.builds) buildApp();
const servers = await Promise.all(builds.map((build, index) => startServer(build, firstPort + index)));
const browser = await chromium.launch({ executablePath });
try {
  for (const { build, app } of servers)
    console.log(`${build}: ${await countDrawings(browser, app)} component drawings until usable`);
  for (const cpu of options.cpu.split(',').map(Number)) {
    const runs: Record<string, number>[][] = builds.map(() => []);
    for (let i = 0; i < Number(options.runs); i++)
      for (const [index, { app }] of servers.entries())
        runs[index]!.push(await run(browser, app, cpu, Number(options.scroll)));
    servers.forEach(({ build }, index) => print(`${build}, processor slowed ${cpu}x`, runs[index]!));
  }
} finally {
  await browser.close();
  servers.forEach(({ stop }) => stop());
}
