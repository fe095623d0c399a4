import { chromium } from '@playwright/test';
import { findChromium } from './chromium.mjs';

/** Opens a browser, and returns it with the address of the running app. */
export async function openBrowser() {
  const app = `http://localhost:${process.env.APP_PORT}`;
  const answers = await fetch(app).then(
    () => true,
    () => false,
  );
  if (!answers) {
    console.error(`Nothing answers at ${app}: run \`npm start\` first.`);
    process.exit(1);
  }
  return { app, browser: await chromium.launch({ executablePath: findChromium() || undefined }) };
}
