import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/store/root';
import { changeRecord } from './changeRecord';
import { marks, noteChange, type Mark, type MarkName } from './marks';
import { removeFromList } from './removeFromList';

/**
 * `setMark('savedPost', id, true)` saves the post on the server and wherever the app shows it. If that fails it
 * rejects, and the change is undone. To see whether a mark is set, read the record.
 */
export function useSetMark() {
  const client = useApolloClient();
  const store = useStore<RootState>();
  return useCallback(
    (name: MarkName, id: string, isOn: boolean, more?: { code: string }) => {
      const mark: Mark = marks[name];
      const { typeName, fields, list, isShownLate } = mark;
      const { cache } = client;
      const record = cache.identify({ __typename: typeName, id });
      const values = Object.entries(fields).map(([field, { write }]) => [field, write(isOn)] as const);
      const edit = (held: ApolloCache) => {
        held.modify({ id: record, fields: Object.fromEntries(values.map(([field, value]) => [field, () => value])) });
        if (list && !isOn) removeFromList(held, list, id);
      };
      return changeRecord({
        cache,
        id: record,
        edit,
        isShownLate: isShownLate === 'both' || (isShownLate === 'off' && !isOn),
        async send() {
          await mark.send(client, isOn, { id, ...more });
          noteChange(mark, id);
          store.dispatch(mark.keep(id, isOn));
        },
      });
    },
    [client, store],
  );
}
