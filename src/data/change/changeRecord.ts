import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { uuid } from '@/base/uuid';
import { hasAnswered, SignedOutError } from '@/services/graphql/errors';
import { isCutOff } from '@/services/graphql/upload-link';

type Change<Answer> = {
  cache: ApolloCache;
  /** The record's id in the cache. */
  id: string | undefined;
  /** Runs on the cached data, and again on what the server has confirmed since: it must go by the values it finds. */
  edit: (cache: ApolloCache) => void;
  /** Rejects when the server refuses. It must do no harm to send it twice. */
  send: () => Promise<Answer>;
  /** Shows the change only after the server has accepted it. */
  isShownLate?: boolean;
};

/** For what does no harm when sent twice. If no answer comes, the server may have done it or not: so it goes again. */
export const sendSurely = <Answer>(send: () => Promise<Answer>) =>
  send().catch((error) => {
    if (hasAnswered(error) || error instanceof RefusedError || error instanceof SignedOutError) throw error;
    return send();
  });

/** For each record, its last change that is still on its way. */
const pending = new Map<string | undefined, Promise<unknown>>();

/**
 * Shows a change everywhere at once and sends it. If that fails, the change is undone and the error thrown. Changes of
 * the same record are sent one after another, so that the server gets quick taps in order.
 */
export async function changeRecord<Answer>({ cache, id, edit, isShownLate, ...change }: Change<Answer>) {
  const layer = uuid();
  const send = () => sendSurely(change.send);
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

/** A mutation whose only variable is an id. */
export type MutationById = TypedDocumentNode<object, { id: string }>;

/** The server has answered, but refused the change. */
export class RefusedError extends Error {
  override name = 'RefusedError';
  constructor() {
    super('The server refused the change.');
  }
}

/** Sends a mutation without writing its answer to the cache. An answer of `false` is a refusal too. */
export async function mutate<Answer extends object, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: NoInfer<Variables>,
) {
  const { data } = await client.mutate<Answer, OperationVariables>({ mutation, variables, fetchPolicy: 'no-cache' });
  if (!data || Object.values(data).includes(false)) throw new RefusedError();
  return data as Answer;
}

/**
 * For what must not arrive twice, and can't be looked up. An answer that was cut off counts as a success, without data:
 * it may have been a refusal, but another try could do it twice.
 */
export const mutateOnce = <Answer extends object, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: NoInfer<Variables>,
) =>
  mutate(client, mutation, variables).catch((error) => {
    if (!isCutOff(error)) throw error;
  });

/** For taking something back: "false" then tells that it is gone already, as when the first answer got lost. */
export const takeBack = <Answer extends object, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: NoInfer<Variables>,
) =>
  mutate(client, mutation, variables).catch((error) => {
    if (!(error instanceof RefusedError)) throw error;
  });
