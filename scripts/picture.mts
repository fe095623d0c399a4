// npm run picture -- [address] [--as maya] [--file picture.png] [--full] [--wait ms] [--scale 1.5]
// The app at a phone's size, as any sample member; without --as signed out. Needs `npm start`.
import { parseArgs } from 'node:util';
import { signInAs, type Member } from '../e2e/members';
import { openBrowser } from './browser.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    file: { type: 'string', default: 'test-results/picture.png' },
    full: { type: 'boolean', default: false },
    wait: { type: 'string', default: '1500' },
    scale: { type: 'string', default: '2' },
  },
});
const { app, browser } = await openBrowser();
const page = await browser.newPage({
  baseURL: app,
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: Number(values.scale),
});
page.on('pageerror', (error) => console.error(error));
if (values.as) await signInAs(page, values.as as Member, `http://localhost:${process.env.LOCAL_PORT}`);
await page.goto(positionals[0] ?? '/', { waitUntil: 'networkidle' });
await page.waitForTimeout(Number(values.wait)); // until animations have ended
await page.screenshot({ path: values.file, fullPage: values.full });
await browser.close();
console.log(values.file);
