// What the native side of the app consists of: read from the linked packages, so that it follows their upgrades.
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { Script } from 'node:vm';

export type Platform = 'android' | 'ios';
export type Linked = Awaited<ReturnType<typeof readLinked>>;

const ofReactNative = createRequire(require.resolve('react-native/package.json'));
const { FlowParser } = ofReactNative('@react-native/codegen/lib/parsers/flow/parser.js');
const { TypeScriptParser } = ofReactNative('@react-native/codegen/lib/parsers/typescript/parser.js');

const ask = async (tool: string, ...args: string[]) => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', FORCE_COLOR: '0' };
  const { stdout } = await promisify(execFile)(`node_modules/.bin/${tool}`, [...args, '--json'], { env });
  return JSON.parse(stdout);
};
const read = (file: string) => readFileSync(file, 'utf8');
const filesOf = (folder: string, pattern: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => pattern.test(name) && !/\b(node_modules|build|__tests__)\//.test(name))
    .map((name) => join(folder, name));

/** Linked only where google-services.json is. The walks bring them where their settings have `firebase`. */
const cloudMessaging = ['app', 'messaging', 'analytics'].map((name) => ({
  root: join('node_modules/@react-native-firebase', name),
}));

/** The native modules and views of React Native packages, from the declarations that their native code is made from. */
async function findNative(platform: Platform) {
  const { dependencies } = await ask('expo-modules-autolinking', 'react-native-config', '--platform', platform);
  const packages = [...Object.values<{ root: string }>(dependencies), ...cloudMessaging];
  const folders = packages.flatMap(({ root }) => {
    const { codegenConfig } = JSON.parse(read(join(root, 'package.json')));
    return codegenConfig ? [join(root, codegenConfig.jsSrcsDir)] : [];
  });
  const modules: Record<string, any> = {};
  const views = new Set<string>();
  for (const folder of ['node_modules/react-native/src/private', ...folders])
    for (const file of filesOf(folder, /(?<!\.d)\.[jt]sx?$/)) {
      const text = read(file);
      if (!/extends TurboModule|codegenNativeComponent\s*[<(]/.test(text)) continue;
      const parser = file.endsWith('.js') ? new FlowParser() : new TypeScriptParser();
      for (const part of Object.values<any>(parser.parseString(text, file).modules)) {
        const [only, ...others] = part.excludedPlatforms ?? [];
        if (part.type === 'Component') Object.keys(part.components).forEach((name) => views.add(name));
        else if (others.length || only?.toLowerCase() !== platform) modules[part.moduleName] = part;
      }
    }
  return { modules, views };
}

/** The Expo modules with their members, and the reasons that iOS wants for private data, read from native code. */
async function findExpo(platform: Platform) {
  const { modules } = await ask(
    'expo-modules-autolinking',
    'resolve',
    '--platform',
    platform === 'ios' ? 'apple' : platform,
  );
  const sources = new RegExp(`^${platform}/.*\\.(kt|swift)$`);
  const expo: Record<string, string[][]> = {};
  const reasons = new Set<string>();
  for (const { packageName } of modules)
    for (const text of filesOf(join('node_modules', packageName), sources).map(read)) {
      const [, name, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
      const members = text.matchAll(/\b(AsyncFunction|Function|Constant|Property|Class)\b[^"({]*\(\s*"?(\w+)/g);
      if (name || constant)
        expo[name ?? new RegExp(`${constant} = "(\\w+)"`).exec(text)![1]!] = [...members].map(([, ...rest]) => rest);
      for (const reason of text.match(/NS\w+UsageDescription/g) ?? []) reasons.add(reason);
    }
  return { expo, reasons };
}

/** All that stays the same from start to start. `folder`: the readable bundles. */
export async function readLinked(platform: Platform, folder: string) {
  const [file] = filesOf(join(folder, '_expo/static/js', platform), /\.js$/);
  const asked = [ask('expo', 'config', '--type', 'introspect'), findNative(platform), findExpo(platform)] as const;
  const script = new Script(read(file!), { filename: `${platform}.js` });
  const [manifest, native, expo] = await Promise.all(asked);
  return { platform, manifest, script, ...native, ...expo };
}
