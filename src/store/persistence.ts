import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { readPatiently } from '@/platform/readPatiently';
import type { DeviceStorage } from '@/services/types';
import type { RootState } from './root';
import type { SvgState } from './svg/svg';

type Stored = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What is kept between runs: for each storage key, fields by slice. */
const records = ({
  analytics,
  appLifecycle,
  newOnboarding,
  notification,
  persisted,
}: RootState): Record<string, Stored> => ({
  root: { persisted },
  appLifecycle: {
    appLifecycle: {
      performanceLog: appLifecycle.performanceLog,
      testingIsUnlocked: appLifecycle.testingIsUnlocked,
      drafts: appLifecycle.drafts,
    },
  },
  analytics: {
    analytics: { overrideExperiment: analytics.overrideExperiment, overrideGate: analytics.overrideGate },
  },
  newOnboarding: { newOnboarding },
  notification: { notification: { startingSession: notification.startingSession } },
});

// Android can't read an entry above 2 MB: each drawing has its own, and beyond this total the oldest are dropped.
const DRAWINGS_LIMIT = 2_000_000;
const DRAWINGS_KEY = 'svg';
const drawingKey = (address: string) => `${DRAWINGS_KEY} ${address}`;

function keptDrawings(svg: SvgState) {
  let room = DRAWINGS_LIMIT;
  const newestFirst = Object.entries(svg).reverse();
  const kept = newestFirst.filter(([address, xml]) => {
    const length = address.length + xml.length;
    if (length > room) return false;
    room -= length;
    return true;
  });
  return kept.reverse();
}

/** What the device storage should hold. */
function entries(state: RootState) {
  const drawings = keptDrawings(state.svg);
  return new Map([
    ...Object.entries(records(state)).map(([key, record]) => [key, JSON.stringify(record)] as const),
    [DRAWINGS_KEY, JSON.stringify(drawings.map(([address]) => address))],
    ...drawings.map(([address, xml]) => [drawingKey(address), xml] as const),
  ]);
}

const restored = createAction<Stored>('@persistence/restored');

export const withRestore =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || !restored.match(action)) return reducer(state, action);
    const next = { ...state };
    for (const slice of Object.keys(action.payload) as (keyof RootState)[])
      Object.assign(next, { [slice]: { ...state[slice], ...action.payload[slice] } });
    return next;
  };

const WRITE_DELAY_MS = 250;

/** Restores what earlier runs left, then writes every change of the store. */
export function persist(store: Store<RootState>, storage: DeviceStorage) {
  // Entries count as unchanged until they have been read, so that a failed read doesn't overwrite them.
  const stored = entries(store.getState());

  async function restoreRecord(key: string) {
    const text = await readPatiently(() => storage.getItem(key));
    if (!text) return;
    stored.set(key, text);
    store.dispatch(restored(JSON.parse(text)));
  }
  async function restoreDrawings() {
    const addresses: string[] = JSON.parse((await readPatiently(() => storage.getItem(DRAWINGS_KEY))) ?? '[]');
    const read = addresses.map(async (address) => {
      const xml = await storage.getItem(drawingKey(address)).catch(() => null);
      stored.set(drawingKey(address), xml ?? ''); // an unreadable one is removed with the next write
      return xml ? [[address, xml] as const] : [];
    });
    const found = Object.fromEntries((await Promise.all(read)).flat());
    store.dispatch(restored({ svg: found }));
  }

  async function save() {
    const wanted = entries(store.getState());
    const gone = [...stored.keys()].filter((key) => !wanted.has(key));
    const changed = [...wanted].filter(([key, text]) => stored.get(key) !== text);
    // A failed write keeps the old text in `stored`, so the next change tries again.
    await Promise.allSettled([
      ...gone.map((key) => storage.removeItem(key).then(() => stored.delete(key))),
      ...changed.map(([key, text]) => storage.setItem(key, text).then(() => stored.set(key, text))),
    ]);
  }

  let timer: ReturnType<typeof setTimeout> | undefined;
  let saved = Promise.resolve();
  const saveNow = () => {
    clearTimeout(timer);
    timer = undefined;
    saved = saved.then(save);
  };
  const saveSoon = () => {
    // Write at once after a sign-out: the app may be closed now, and the next member must find nothing. Also in the
    // background, where Android stops all timers, and may end the app.
    const isSignedOut = store.getState().auth.state.type === 'auth_state_not_signed_in';
    if (isSignedOut || AppState.currentState === 'background') saveNow();
    else timer ??= setTimeout(saveNow, WRITE_DELAY_MS);
  };
  AppState.addEventListener('change', () => timer && saveNow());

  const keys = Object.keys(records(store.getState()));
  const all = Promise.allSettled([...keys.map(restoreRecord), restoreDrawings()]).then(() => {
    store.subscribe(saveSoon);
    saveSoon();
  });
  return { restored: all };
}
