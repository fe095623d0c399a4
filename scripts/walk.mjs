// npm run walk -- tabs               the walks of e2e/tabs.test.ts, through a build that is made if anything has changed
// npm run walk -- tabs -g "a title"  what else Playwright takes
// npm run walk -- --phones -g "…"    those of scripts/phones/; --project ios for one of the phones
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { builds, findPort } from './builds.mjs';
import { findChromium } from './chromium.mjs';
import { install } from './install.mjs';

const args = process.argv.slice(2).filter((arg) => arg !== '--phones');
const kind = args.length < process.argv.length - 2 ? 'phones' : 'browser';
const folder = `dist/walk-${kind}`;
const stamp = `${folder}/made-from`;

function run(command, more, settings) {
  const [tool, ...words] = command.split(' ');
  const env = { ...process.env, EXPO_OFFLINE: '1', ...settings };
  const { status } = spawnSync(`node_modules/.bin/${tool}`, [...words, ...more], { stdio: 'inherit', env });
  if (status !== 0) process.exit(status ?? 1);
}

/** Every file that the build depends on, with the time of its last change. */
function sources() {
  const parts = ['src', 'assets', '*.js', '*.ts', 'package-lock.json', ':!e2e', ':!scripts', ':!server', ':!*.test.*'];
  const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', ...parts], { encoding: 'utf8' });
  const times = files.split('\n').filter(existsSync);
  return times.map((file) => `${file} ${statSync(file).mtimeMs}`).join('\n');
}

install();
const { command, settings } = builds[kind];
const from = sources();
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== from) {
  run(command, [folder], { ...settings, CI: '1' });
  writeFileSync(stamp, from);
}
const TEST_PORT = String(await findPort());
if (kind === 'phones') run('playwright test --config scripts/phones', args, { TEST_PORT, BUNDLES: folder });
else run('playwright test', args, { TEST_PORT, BUILD: folder, CHROMIUM: findChromium() });
