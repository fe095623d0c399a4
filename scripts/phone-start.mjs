// node scripts/phone-start.mjs FOLDER    starts the phone bundles without a phone
//
// `expo export --platform android --platform ios --no-bytecode --no-minify --output-dir FOLDER` makes the bundles.
// A stand-in for the native side has only the modules and views of the linked packages. With it each bundle shows its
// first screen, then every story. It knows no layout, and cannot tell what native code does.
import { execFileSync } from 'node:child_process';
import { readFileSync, readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';

const require = createRequire(import.meta.url);
const ofReactNative = createRequire(require.resolve('react-native/package.json'));
const { FlowParser } = ofReactNative('@react-native/codegen/lib/parsers/flow/parser.js');
const { TypeScriptParser } = ofReactNative('@react-native/codegen/lib/parsers/typescript/parser.js');

const env = { ...process.env, LOCAL_PORT: '', CI: '1', EXPO_OFFLINE: '1', FORCE_COLOR: '0' };
const ask = (tool, ...args) => JSON.parse(execFileSync(`node_modules/.bin/${tool}`, [...args, '--json'], { env }));
const read = (file) => readFileSync(file, 'utf8');
const filesOf = (folder, pattern) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => pattern.test(name) && !/\b(node_modules|build|__tests__)\//.test(name))
    .map((name) => join(folder, name));

const faults = new Set();
const manifest = ask('expo', 'config', '--type', 'introspect');

/** Checks the privacy settings of the generated native projects. */
function checkPrivacy({ ios, _internal }) {
  const { application, 'uses-permission': permissions } = _internal.modResults.android.manifest.manifest;
  if (application[0].$['android:allowBackup'] !== 'false' || !application[0].$['android:dataExtractionRules'])
    faults.add('Android copies what the app stores to other places');
  for (const name of ['RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW'])
    if (!permissions.some(({ $ }) => $['android:name'].endsWith(name) && $['tools:node'] === 'remove'))
      faults.add(`Android: the app may ask for ${name}, which it never uses`);
  for (const [name, reason] of Object.entries(ios.infoPlist))
    if (name.endsWith('UsageDescription') && reason.startsWith('Allow '))
      faults.add(`${name} is the package's own text, not one for members`);
}

/** The native modules and views of React Native packages, from the same specifications as their native code. */
function findNative(platform) {
  const { dependencies } = ask('expo-modules-autolinking', 'react-native-config', '--platform', platform);
  const folders = Object.values(dependencies).flatMap(({ root }) => {
    const { codegenConfig } = JSON.parse(read(join(root, 'package.json')));
    return codegenConfig ? [join(root, codegenConfig.jsSrcsDir)] : [];
  });
  const found = { modules: {}, views: new Set() };
  for (const folder of ['node_modules/react-native/src/private', ...folders])
    for (const file of filesOf(folder, /(?<!\.d)\.[jt]sx?$/)) {
      const text = read(file);
      if (!/extends TurboModule|codegenNativeComponent\s*[<(]/.test(text)) continue;
      const parser = file.endsWith('.js') ? new FlowParser() : new TypeScriptParser();
      for (const part of Object.values(parser.parseString(text, file).modules)) {
        const [only, ...others] = part.excludedPlatforms ?? [];
        if (part.type === 'Component') Object.keys(part.components).forEach((name) => found.views.add(name));
        else if (others.length || only?.toLowerCase() !== platform) found.modules[part.moduleName] = part;
      }
    }
  return found;
}

/** The Expo modules with their members, read from their native code. */
function findExpo(platform) {
  const { modules } = ask('expo-modules-autolinking', 'resolve', '--platform', platform === 'ios' ? 'apple' : platform);
  const sources = new RegExp(`^${platform}/.*\\.(kt|swift)$`);
  const found = {};
  for (const { packageName } of modules)
    for (const text of filesOf(join('node_modules', packageName), sources).map(read)) {
      const [, name, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
      const members = text.matchAll(/\b(AsyncFunction|Function|Constant|Property|Class)\b[^"({]*\(\s*"?(\w+)/g);
      if (name || constant)
        found[name ?? new RegExp(`${constant} = "(\\w+)"`).exec(text)[1]] = [...members].map(([, ...member]) => member);

      // iOS ends an app that uses private data without a stated reason. The app uses neither Face ID nor the
      // microphone.
      for (const reason of text.match(/NS(?!FaceID|Microphone)\w+UsageDescription/g) ?? [])
        if (!manifest.ios.infoPlist[reason])
          faults.add(`${packageName} needs ${reason}: is its plugin in app.config.ts?`);
    }
  return found;
}

const basics = { String: '', Boolean: false, Number: 0, Double: 0, Int32: 0, Void: undefined, Nullable: null };

/** The result of a faked native method: the emptiest value of its type. */
function emptyOf({ type, name, elementType, properties }, part) {
  const kind = type.replace('TypeAnnotation', '');
  if (kind in basics) return basics[kind];
  if (kind === 'Array') return [];
  if (kind === 'Promise') return Promise.resolve(emptyOf(elementType, part));
  if (kind === 'TypeAlias') return emptyOf(part.aliasMap[name], part);
  const needed = properties?.filter(({ optional }) => !optional) ?? [];
  return Object.fromEntries(needed.map((field) => [field.name, emptyOf(field.typeAnnotation, part)]));
}

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const safeArea = { insets: { top: 0, bottom: 0, left: 0, right: 0 }, frame: { x: 0, y: 0, ...size } };

/** Results that must not be empty. */
const answers = {
  'DeviceInfo.getConstants': () => ({ Dimensions: { window: size, screen: size } }),
  'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
  'RNCAsyncStorage.multiGet': (keys, tell) => tell(null, []),
  'RNGetRandomValues.getRandomBase64': (bytes) => Buffer.alloc(bytes, 7).toString('base64'),
};

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
}
class SharedObject extends EventEmitter {}
const expoMembers = {
  AsyncFunction: () => async () => null,
  Function: () => () => null,
  Class: () => class extends SharedObject {},
};

/** An object whose properties are made on first use. */
const lazily = (make) =>
  new Proxy({}, { get: (made, name) => (typeof name === 'string' ? (made[name] ??= make(name)) : undefined) });

/** Starts the app on a faked phone. Returns what it shows, and a function to press it. */
function start(bundle, { modules, views }, expo, launch, tell) {
  const makeModule = (name) => {
    const part = modules[name];
    const methods = part?.spec.methods.map(({ name: method, typeAnnotation }) => {
      const { returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      return [method, answers[`${name}.${method}`] ?? (() => emptyOf(returnTypeAnnotation, part))];
    });
    const reportException = ({ message }) => tell(message);
    return methods && { ...Object.fromEntries(methods), ...(name === 'ExceptionsManager' && { reportException }) };
  };
  const makeExpoModule = (name) => {
    const members = expo[name]?.map(([kind, member]) => [member, expoMembers[kind]?.() ?? null]);
    return members && Object.assign(new EventEmitter(), Object.fromEntries(members), { manifest });
  };

  let tree = [];
  let dispatch;
  const clone = (node, children, props) => ({ ...node, children, props: { ...node.props, ...props } });
  const renderer = {
    createNode(tag, view, _, props, instance) {
      if (!/^(RCT|Android)/.test(view) && !views.has(view) && !expo[view.split('_')[1]]) tell(`No native view ${view}`);
      if (view === 'RNCSafeAreaProvider') setTimeout(() => dispatch(instance, 'topInsetsChange', safeArea));
      return { tag, view, props: props ?? {}, instance, children: [] };
    },
    cloneNodeWithNewChildren: (node, children = []) => clone(node, children),
    cloneNodeWithNewProps: (node, props) => clone(node, node.children, props),
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, [], props),
    appendChild: (parent, child) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (_, set) => void (tree = set),
    registerEventHandler: (handler) => void (dispatch = handler),
  };
  const idle = () => {};

  const phone = createContext({ setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, atob, btoa });
  const global = runInContext('globalThis', phone);
  Object.assign(global, {
    global,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: idle,
    // iOS asks for all views at once, Android for each one.
    RN$LegacyInterop_UIManager_getConstants: () => Object.fromEntries([...views].map((view) => [view, {}])),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    requestAnimationFrame: (draw) => setTimeout(() => draw(0), 16),
    cancelAnimationFrame: clearTimeout,
    nativeLoggingHook: idle, // errors are thrown as well
    nativeModuleProxy: lazily(makeModule),
    nativeFabricUIManager: new Proxy(renderer, { get: (own, name) => own[name] ?? idle }),
    expo: {
      EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      NativeModule: EventEmitter,
      modules: lazily(makeExpoModule),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
  runInContext(bundle, phone);
  global.RN$AppRegistry.runApplication('main', { initialProps: launch, rootTag: 1 }, 0);

  const walk = (nodes) => nodes.flatMap((node) => [node, ...walk(node.children)]);
  const textOf = ({ props, children }) => props.text ?? children.map(textOf).join('');
  return {
    find: (pattern) =>
      walk(tree)
        .map((node) => node.view === 'RCTText' && pattern.exec(textOf(node)))
        .find(Boolean),
    press(label) {
      const { instance, tag: target } = walk(tree).find(({ props }) => props.accessibilityLabel === label);
      const touch = { target, identifier: 1, pageX: 1, pageY: 1, timestamp: Date.now() };
      dispatch(instance, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      dispatch(instance, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },
  };
}

async function until(find) {
  for (const end = Date.now() + 60_000; Date.now() < end; await new Promise((resolve) => setTimeout(resolve, 5))) {
    const found = find();
    if (found) return found;
  }
  throw new Error('Nothing more comes');
}

checkPrivacy(manifest);
for (const platform of ['android', 'ios']) {
  let where = 'first screen';
  const tell = (fault) => faults.add(`${platform}, ${where}: ${fault.split('\n').slice(0, 8).join('\n')}`);
  process.removeAllListeners('uncaughtException').on('uncaughtException', ({ stack }) => tell(stack));
  try {
    const [bundle] = filesOf(join(process.argv[2], '_expo/static/js', platform), /\.js$/).map(read);
    const phone = [bundle, findNative(platform), findExpo(platform)];
    const app = start(...phone, {}, tell);
    await until(() => app.find(/^Login$/));

    where = 'stories';
    const stories = start(...phone, { storybookPage: 'turbo' }, tell);
    let of = 1;
    for (let at = 1; at <= of; at++) {
      const [, name, count] = await until(() => stories.find(new RegExp(`^(.+), ${at} of (\\d+)$`)));
      where = `after the story ${name}`;
      of = Number(count);
      stories.press('Next story');
    }
    console.log(`${platform}: the first screen and ${of} stories`);
  } catch ({ stack }) {
    tell(stack);
  }
}
for (const fault of faults) console.log(fault);
process.exit(faults.size ? 1 : 0);
