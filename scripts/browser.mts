import { chromium } from '@playwright/test';
import { findChromium } from './chromium.mjs';

/** A browser for pictures of the running app, and the app's address. */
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
