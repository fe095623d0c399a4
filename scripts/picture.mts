// npm run picture -- [address] [--as maya] [--file picture.png] [--full] [--wait ms]
// The app at a phone's size, as any sample member; without --as signed out. Needs `npm start`.
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { signInAs, type Member } from '../e2e/members';
import { findChromium } from './chromium.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    file: { type: 'string', default: 'test-results/picture.png' },
    full: { type: 'boolean', default: false },
    wait: { type: 'string', default: '1500' },
  },
});
const { LOCAL_PORT, APP_PORT } = process.env;
const app = `http://localhost:${APP_PORT}`;
const answers = await fetch(app).then(
  () => true,
  () => false,
);
if (!answers) {
  console.error(`Nothing answers at ${app}: run \`npm start\` first.`);
  process.exit(1);
}

const browser = await chromium.launch({ executablePath: findChromium() || undefined });
const page = await browser.newPage({ baseURL: app, viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
page.on('pageerror', (error) => console.error(error));
if (values.as) await signInAs(page, values.as as Member, `http://localhost:${LOCAL_PORT}`);
await page.goto(positionals[0] ?? '/', { waitUntil: 'networkidle' });
await page.waitForTimeout(Number(values.wait)); // animations
await page.screenshot({ path: values.file, fullPage: values.full });
await browser.close();
console.log(values.file);
