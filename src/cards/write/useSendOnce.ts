import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import type { DraftInPlace } from './useDraft';

// Outlives the screen: it may be closed and opened again while its text is on the way.
const underWay = makeVar<readonly string[]>([]);

type Item = { id: string };
type Sending<Sent, Row> = {
  /** The list that the new item will stand in. */
  list: { rows: Row[]; reload: () => Promise<Row[]> };
  /** Whether a row is the user's own and says the same. */
  isSame: (row: Row) => boolean;
  create: () => Promise<Sent>;
};

/**
 * Sends what is written in a place: one thing at a time, and once, though an answer gets lost. `send` gives the item
 * that the server has, or nothing while another is under way; it rejects when the server does not have it.
 */
export function useSendOnce({ id: place, read, change }: DraftInPlace) {
  const sending = useReactiveVar(underWay).includes(place);

  const deliver = async <Sent extends Item, Row extends Sent>({ list, isSame, create }: Sending<Sent, Row>) => {
    /** Finds what was sent without an answer: the server may have taken it. Rejects while it can't be asked. */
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

  const send = async <Sent extends Item, Row extends Sent>(what: Sending<Sent, Row>) => {
    if (underWay().includes(place)) return undefined;
    underWay([...underWay(), place]);
    try {
      return await deliver(what);
    } finally {
      underWay(underWay().filter((other) => other !== place));
    }
  };
  return { sending, send };
}
