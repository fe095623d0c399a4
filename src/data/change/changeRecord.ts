import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { uuid } from '@/base/uuid';

type Change<Answer> = {
  cache: ApolloCache;
  /** The record's id in the cache. */
  id: string | undefined;
  /** Runs on what is held, and again on what the server has confirmed since: it must go by what it finds. */
  edit: (cache: ApolloCache) => void;
  /** Rejects when the server refuses. */
  send: () => Promise<Answer>;
  /** Nothing shows until the server has agreed. */
  isShownLate?: boolean;
};

/** For each record, its last change that is still on its way. */
const pending = new Map<string | undefined, Promise<unknown>>();

/**
 * Shows a change everywhere at once, sends it, and takes it back everywhere when that fails; the caller learns it too.
 * Changes of one record are sent one after another: the server must get quick taps in their order.
 */
export async function changeRecord<Answer>({ cache, id, edit, send, isShownLate }: Change<Answer>) {
  const layer = uuid();
  if (!isShownLate) cache.recordOptimisticTransaction(edit, layer);

  const before = pending.get(id);
  const answer = before ? before.then(send, send) : send();
  pending.set(id, answer);
  try {
    const confirmed = await answer;
    cache.batch({ update: edit, optimistic: false, removeOptimistic: layer });
    return confirmed;
  } catch (error) {
    cache.removeOptimistic(layer);
    throw error;
  } finally {
    if (pending.get(id) === answer) pending.delete(id);
  }
}

/** A mutation that needs no more than an id. */
export type MutationById = TypedDocumentNode<object, { id: string }>;

/** The server has understood the change and said no. */
export class RefusedError extends Error {
  override name = 'RefusedError';
  constructor() {
    super('The server refused the change.');
  }
}

/** Sends a mutation whose effect on the cache is the caller's. The server refuses by an error, or by answering false. */
export async function mutate<Answer extends object, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: NoInfer<Variables>,
) {
  const { data } = await client.mutate<Answer, OperationVariables>({ mutation, variables, fetchPolicy: 'no-cache' });
  if (!data || Object.values(data).includes(false)) throw new RefusedError();
  return data as Answer;
}
