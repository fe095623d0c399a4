// npm run walk -- tabs               the walks of e2e/tabs.test.ts, through a build that is made if anything has changed
// npm run walk -- tabs -g "a title"  what else Playwright takes
// npm run walk -- --phones -g "…"    those of scripts/phones/; --project ios for one of the phones
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { builds, findPort } from './builds.mjs';
import { findChromium } from './chromium.mjs';
import { install } from './install.mjs';

const args = process.argv.slice(2).filter((arg) => arg !== '--phones');
const kind = args.length < process.argv.length - 2 ? 'phones' : 'browser';
const folder = `dist/walk-${kind}`;
const stamp = `${folder}/made-from`;

// Without the equals sign Playwright takes all names that follow for projects.
const project = args.indexOf('--project');
if (project >= 0) args.splice(project, 2, `--project=${args[project + 1]}`);

/** Ends with the tool's own code if it fails. `stdio`: whether its output is shown as it comes, or only if it fails. */
function run(command, more, settings, stdio = 'inherit') {
  const [tool, ...words] = command.split(' ');
  const env = { ...process.env, EXPO_OFFLINE: '1', ...settings };
  const { status, stdout, stderr } = spawnSync(`node_modules/.bin/${tool}`, [...words, ...more], { stdio, env });
  if (status === 0) return;
  if (stdio === 'pipe') console.error(`${stdout}${stderr}`);
  process.exit(status ?? 1);
}

/** Every file that the build depends on, with the time of its last change. */
function sources() {
  const parts = ['src', 'assets', 'server/content', ':(glob)*.js', ':(glob)*.ts', 'package-lock.json', ':!*.test.*'];
  const known = execFileSync('git', ['ls-files', '-co', '--exclude-standard', ...parts], { encoding: 'utf8' });
  const files = [...known.split('\n'), 'google-services.json'].filter(existsSync); // which git ignores
  return files.map((file) => `${file} ${statSync(file).mtimeMs}`).join('\n');
}

install();
const CHROMIUM = kind === 'browser' ? findChromium() : undefined;
const { command, settings } = builds[kind];
const from = sources();
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== from) {
  console.log('Building the app, since it has changed: up to a minute.');
  rmSync(stamp, { force: true }); // in case it is interrupted
  run(command, [folder], { ...settings, CI: '1' }, 'pipe');
  writeFileSync(stamp, from);
}
process.on('SIGINT', () => {}); // Ctrl-C also reaches Playwright, which has a server to end first
const TEST_PORT = String(await findPort());
if (kind === 'phones') run('playwright test --config scripts/phones', args, { TEST_PORT, BUNDLES: folder });
else run('playwright test', args, { TEST_PORT, BUILD: folder, CHROMIUM });
