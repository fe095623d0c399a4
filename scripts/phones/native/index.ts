// A stand-in for the native side of a phone, in which the phones' own bundles run. It brings the modules and views of the
// linked packages, no others. What a native method answers is empty, unless a walk needs more.
//
// Each file imitates one part of a phone: its clock, its network, … After an upgrade of Expo or React Native the walks name
// the members of native code that are gone, and a failing one those that it got no answer from. Look for the old name, or
// for its neighbours, in these files: there the new one belongs.
import { randomUUID } from 'node:crypto';
import { createContext, runInContext } from 'node:vm';
import { imitateClock } from './clock';
import { imitateDevice } from './device';
import { imitateDialogs } from './dialogs';
import type { Linked } from './linked';
import { checkAnswers, EventEmitter, expoModules, nativeModules, SharedObject } from './modules';
import { imitateNetwork } from './network';
import { imitateNotifications } from './notifications';
import { newMemory, RunningApp, type Call, type Settings } from './running';
import { imitateScreen } from './screen';
import { imitateStorage } from './storage';
import { imitateViews } from './views';

export { readLinked, type Linked, type Platform } from './linked';
export { keyboard, walk, type Node } from './screen';
export type { Settings } from './running';
export type App = ReturnType<typeof startApp>;

/** How many native members a failing walk names. */
const MOST_UNANSWERED = 10;

/** Counts the modules of the bundle as they run. It passes each of them to the function `__d`, which it makes itself. */
function countModules(global: object) {
  let count = 0;
  let define: Call | undefined;
  const counted =
    (run: Call) =>
    (...args: unknown[]) => {
      count++;
      run(...args);
    };
  Object.defineProperty(global, '__d', {
    get: () => define && ((run: Call, ...rest: unknown[]) => define!(counted(run), ...rest)),
    set(own: Call) {
      define = own;
    },
  });
  return () => count;
}

/**
 * Starts the app. `host`: the host name of its community on the local server. `memory`: that of the last start. With
 * `null` for `launch` only its scripts run, as for a push while the app is closed.
 */
export function startApp(
  linked: Linked,
  { host, port, settings }: { host: string; port: string; settings?: Settings },
  launch: object | null = {},
  memory = newMemory(),
) {
  const app = new RunningApp(linked, host, port, { localPort: port, firebase: false, ...settings }, memory);
  const phone = createContext({ TextEncoder, atob, btoa });
  const global = runInContext('globalThis', phone);

  const device = imitateDevice(app);
  const network = imitateNetwork(app);
  const dialogs = imitateDialogs(app);
  const screen = imitateScreen(app);
  const views = imitateViews(app, screen.raiseKeyboard);
  const answers = {
    ...imitateClock(app, phone),
    ...imitateStorage(app),
    ...imitateNotifications(app),
    ...device.answers,
    ...network.answers,
    ...dialogs.answers,
    ...screen.answers,
    ...views.answers,
  };
  if (linked.platform === 'ios') checkAnswers(app, answers); // Android lacks some members that iPhones have

  Object.assign(global, {
    global,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, get: () => any) {
      if (name === 'RCTDeviceEventEmitter') app.emit = (...event) => get().emit(...event);
    },
    // iOS asks for all views at once, Android for each one.
    RN$LegacyInterop_UIManager_getConstants: () => Object.fromEntries([...linked.views].map((view) => [view, {}])),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    nativeLoggingHook: (message: string, level: number) => level > 2 && app.tell(`console.error: ${message}`),
    nativeModuleProxy: nativeModules(app, answers),
    nativeFabricUIManager: views.renderer,
    expo: {
      EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      NativeModule: EventEmitter,
      modules: expoModules(app, answers),
      uuidv4: randomUUID,
      // What Expo's views take and tell, as far as a walk needs it.
      getViewConfig: () => ({
        validAttributes: { text: true, modifiers: true },
        directEventTypes: { topSelectionChange: { registrationName: 'onSelectionChange' } },
      }),
    },
  });
  const modulesRun = countModules(global);
  linked.script.runInContext(phone);
  const show = (initialProps = {}) => global.RN$AppRegistry.runApplication('main', { initialProps, rootTag: 1 }, 0);
  if (launch) show(launch);

  return {
    faults: app.faults,
    secrets: memory.secrets,
    reminders: memory.reminders,
    dialogs: dialogs.open,
    readerAt: views.readerAt,
    nodes: views.nodes,
    countModules: modulesRun,
    unanswered: () => [...app.unanswered].slice(-MOST_UNANSWERED),
    setPlace: (next: string) => void (app.place = next),
    /** Whether nothing is on its way or moving, and nothing has been drawn for so many milliseconds. */
    isQuiet: (ms: number) => app.busy === 0 && views.isStill(ms),
    send: views.send,
    emit(event: string, details: any) {
      if (event === 'appStateDidChange')
        app.isStopped = linked.platform === 'android' && details.app_state !== 'active';
      app.emit(event, details);
    },
    raiseKeyboard: screen.raiseKeyboard,
    memory,
    show,
    hosts: network.hosts,
    setOffline: network.setOffline,
    countTimesLeft: device.countTimesLeft,
    /** What a native Expo module tells. */
    emitFrom: (module: string, event: string, details: object) => global.expo.modules[module].emit(event, details),
    runTask: (name: string, data: object) => global.RN$AppRegistry.startHeadlessTask(1, name, data),
    end: () => app.end(),
  };
}
