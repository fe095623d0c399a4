import { ApolloLink } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { tap } from 'rxjs';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { isJustChanged, marks, type Mark } from './marks';

/**
 * The server's lists lag behind its records. While an answer still has the state from before a member's change, this
 * puts the changed state into it. The first answer that agrees ends that: later differences may come from another
 * device.
 */
export const marksLink = (store: Store<RootState>) =>
  new ApolloLink((operation, forward) => {
    const answer = forward(operation);
    return operation.operationType === 'query' ? answer.pipe(tap(({ data }) => correct(store, data))) : answer;
  });

function correct(store: Store<RootState>, data: unknown) {
  const { appLifecycle } = store.getState();
  const changed = Object.values<Mark>(marks).filter(({ kept }) => Object.keys(appLifecycle[kept]).length > 0);
  if (changed.length === 0) return;

  const visit = (value: unknown) => {
    if (typeof value !== 'object' || !value) return;
    Object.values(value).forEach(visit);
    const record = value as Record<string, unknown>;
    const id = String(record.id ?? record.maybeId); // some feeds call the id `maybeId`
    for (const mark of changed) {
      const own = appLifecycle[mark.kept][id];
      if (own === undefined || record.__typename !== mark.typeName) continue;
      const isOn = own === true || own === 'HIDDEN';
      const told = Object.entries(mark.fields).filter(
        ([name, { read }]) => name in record && read(record[name]) !== undefined,
      );
      const outdated = told.filter(([name, { read }]) => read(record[name]) !== isOn);
      if (outdated.length > 0 && isJustChanged(mark, id))
        for (const [name, { write }] of outdated) record[name] = write(isOn);
      else if (told.length > 0) store.dispatch(appLifecycleActions.serverAgreed({ kept: mark.kept, id }));
    }
  };
  visit(data);
}
