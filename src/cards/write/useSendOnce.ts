import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import type { DraftInPlace } from './useDraft';

const underWay = makeVar<readonly string[]>([]);

/**
 * Sends one thing at a time from a place, and tells while it does. That outlives the screen: it may be closed and opened
 * again while its text is on the way. `run` gives nothing when another one is under way.
 */
export function useSending(place: string) {
  const sending = useReactiveVar(underWay).includes(place);
  const run = async <Answer>(work: () => Promise<Answer>) => {
    if (underWay().includes(place)) return undefined;
    underWay([...underWay(), place]);
    try {
      return await work();
    } finally {
      underWay(underWay().filter((other) => other !== place));
    }
  };
  return { sending, run };
}

type Item = { id: string };
type Sending<Sent, Row> = {
  /** The list that will hold the new item. */
  list: { rows: Row[]; reload: () => Promise<Row[]> };
  /** Whether a row is the user's own and has the same text. */
  isSame: (row: Row) => boolean;
  create: () => Promise<Sent>;
};

/**
 * Sends a draft, and only once, even if an answer is lost. `send` returns the item that the server has, or undefined
 * while another one is being sent. It rejects if the server doesn't have the item.
 */
export function useSendOnce({ id: place, read, change }: DraftInPlace) {
  const { sending, run } = useSending(place);

  const deliver = async <Sent extends Item, Row extends Sent>({ list, isSame, create }: Sending<Sent, Row>) => {
    /** Looks for an item that the server took although its answer was lost. Rejects if the server can't be asked. */
    const findTaken = async () => {
      const { sameBefore } = read();
      return sameBefore && (await list.reload()).find((item) => isSame(item) && !sameBefore.includes(item.id));
    };
    const taken: Sent | undefined = await findTaken();
    if (taken) return taken;
    change({ sameBefore: list.rows.filter(isSame).map(({ id }) => id) });
    try {
      return await create();
    } catch (error) {
      const takenNow = await findTaken();
      if (takenNow) return takenNow;
      throw error;
    }
  };

  const send = <Sent extends Item, Row extends Sent>(what: Sending<Sent, Row>) => run(() => deliver(what));
  return { sending, send };
}
