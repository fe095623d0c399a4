import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import type { DeviceStorage } from '@/services/types';
import type { RootState } from './root';
import type { SvgState } from './svg/svg';

type Stored = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What outlives the run: for each storage key, fields by slice. */
const records = ({ analytics, appLifecycle, notification, persisted }: RootState): Record<string, Stored> => ({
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
  notification: { notification: { startingSession: notification.startingSession } },
});

// Android reads no entry above 2 MB. So each drawing has its own, and the oldest go when all of them would pass that.
const DRAWINGS_LIMIT = 2_000_000;
const DRAWINGS = 'svg';
const drawingKey = (address: string) => `${DRAWINGS} ${address}`;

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

/** Everything as it should stand in the device storage. */
function entries(state: RootState) {
  const drawings = keptDrawings(state.svg);
  return new Map([
    ...Object.entries(records(state)).map(([key, record]) => [key, JSON.stringify(record)] as const),
    [DRAWINGS, JSON.stringify(drawings.map(([address]) => address))],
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

const WRITE_DELAY = 250;

/** Brings back what earlier runs left, then keeps the storage in step with the store. */
export function persist(store: Store<RootState>, storage: DeviceStorage) {
  // Until an entry has been read it counts as unchanged, so that a failed read does not overwrite it.
  const stored = entries(store.getState());

  async function restoreRecord(key: string) {
    const text = await storage.getItem(key);
    if (!text) return;
    stored.set(key, text);
    store.dispatch(restored(JSON.parse(text)));
  }
  async function restoreDrawings() {
    const addresses: string[] = JSON.parse((await storage.getItem(DRAWINGS)) ?? '[]');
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
    // What fails keeps its old text in `stored`, and so is tried again with the next change.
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
    // Whoever signs out may close the app at once, and the next member must find nothing.
    if (store.getState().auth.state.type === 'auth_state_not_signed_in') saveNow();
    else timer ??= setTimeout(saveNow, WRITE_DELAY);
  };

  const keys = Object.keys(records(store.getState()));
  const all = Promise.allSettled([...keys.map(restoreRecord), restoreDrawings()]).then(() => {
    store.subscribe(saveSoon);
    saveSoon();
  });
  return { restored: all };
}
