// npm run measure -- [--runs 7] [--cpu 1,4] [--late 0] [--scroll 0] [--posts 0] [--off Gate] [--more "Load more posts"]
// Start-up and scrolling of the shipped build, as medians of several runs. Figures to read, no test.
//   --phone       start the Android bundle, without a phone: Node interprets it, as phones do
//   --cpu 1,4     slow the processor down by these factors, one series for each
//   --late 150    let every answer of the services come so many ms later, as on a phone's connection
//   --builds a,b  measure these earlier builds in turns: on a busy machine only the same minutes compare
//   --scroll 60   after the start, scroll this many screens; --more presses this button until the feed is that long
//   --posts 1000  let the community grow to so many posts; --off SimplifiedHome turns a gate off (repeatable)
import { execSync, fork, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Browser, type Page } from '@playwright/test';
import { signInAs } from '../e2e/members';
import { findChromium } from './chromium.mjs';
import type { PhoneStart } from './measure-phone.mjs';
import {
  scrollFeed,
  summary,
  watchDrawings,
  watchScroll,
  watchStart,
  type Scroll,
  type Start,
} from './measure-page.mjs';
import { readLinked } from './phones/native';

const { values: options } = parseArgs({
  options: {
    phone: { type: 'boolean', default: false },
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
const newBuild = options.phone ? 'dist/measure-phone' : 'dist/measure';
const builds = options.builds?.split(',') ?? [newBuild];
const firstPort = Number(process.env.TEST_PORT ?? 4020);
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
  const settings = options.phone ? 'android --no-bytecode --no-minify' : 'web';
  // Browsers load all of the code first, so there unused parts are left out. On phones that would run more of it.
  const shaken = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };
  execSync(`node_modules/.bin/expo export --platform ${settings} --output-dir ${newBuild}`, {
    stdio: 'ignore',
    env: { ...process.env, ...(!options.phone && shaken), CI: '1', EXPO_OFFLINE: '1', LOCAL_PORT: '4000' },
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

type Server = Awaited<ReturnType<typeof startServer>>;
type Figures = Record<string, number>;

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
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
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
  const { metrics } = await devtools.send('Performance.getMetrics');
  await page.waitForTimeout(2000); // what the app still does on its own counts towards its heap
  const heap = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  const figures: Figures = {
    ...(await page.evaluate(summary)),
    'processor ms': metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000,
    'heap MB': await heap(),
  };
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

function print(title: string, runs: Figures[]) {
  console.log(`\n${title}, ${runs.length} runs: median (least to most)`);
  const show = (n = 0) => n.toFixed(n < 10 ? 1 : 0);
  for (const key of Object.keys(runs[0]!)) {
    const values = runs.map((figures) => figures[key]!).sort((a, b) => a - b);
    console.log(
      `  ${key.padEnd(26)}${show(values[values.length >> 1])}  (${show(values[0])} to ${show(values.at(-1))})`,
    );
  }
}

/** Starts the app once. Phones interpret, too, hence `--jitless`. */
async function startPhone(start: PhoneStart) {
  const execArgv = ['--jitless', '--no-expose-wasm', '--unhandled-rejections=none', '--no-warnings', '--import', 'tsx'];
  const phone = fork('scripts/measure-phone.mts', { execArgv, serialization: 'advanced' });
  phone.send(start);
  const [figures] = await once(phone, 'message');
  return figures as Figures;
}

async function measurePhones(servers: Server[]) {
  const { script: _, ...linked } = await readLinked('android', builds[0]!);
  const phones = servers.map(async ({ build, app }) => {
    const folder = join(build, '_expo/static/js/android');
    const bundle = join(
      folder,
      readdirSync(folder).find((name) => name.endsWith('.js'))!,
    );
    const body = JSON.stringify({ username: 'maya@example.org', password: 'Joriva-2026!' });
    const answer = await fetch(`${app}/oauth/token`, { method: 'POST', body });
    const { access_token: accessToken, id_token: idToken, refresh_token: refreshToken } = await answer.json();
    const credentials = JSON.stringify({ accessToken, idToken, refreshToken });
    return { linked, bundle, port: new URL(app).port, credentials };
  });
  const starts = await Promise.all(phones);
  const runs: Figures[][] = builds.map(() => []);
  for (let i = 0; i < Number(options.runs); i++)
    for (const [index, start] of starts.entries()) runs[index]!.push(await startPhone(start));
  builds.forEach((build, index) => print(build, runs[index]!));
}

async function measureBrowsers(servers: Server[]) {
  const browser = await chromium.launch({ executablePath: findChromium() || undefined });
  for (const { build, app } of servers)
    console.log(`${build}: ${await countDrawings(browser, app)} component drawings until usable`);
  for (const cpu of options.cpu.split(',').map(Number)) {
    const runs: Figures[][] = builds.map(() => []);
    for (let i = 0; i < Number(options.runs); i++)
      for (const [index, { app }] of servers.entries())
        runs[index]!.push(await run(browser, app, cpu, Number(options.scroll)));
    builds.forEach((build, index) => print(`${build}, processor slowed ${cpu}x`, runs[index]!));
  }
  await browser.close();
}

if (!options.builds) buildApp();
const servers = await Promise.all(builds.map((build, index) => startServer(build, firstPort + index)));
try {
  await (options.phone ? measurePhones(servers) : measureBrowsers(servers));
} finally {
  servers.forEach(({ stop }) => stop());
}
process.exit(); // though a browser may be left
