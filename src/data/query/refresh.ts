import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

/** Asks the server again and updates all that show the answer. Never rejects: if it fails, the cached data stay. */
export async function refresh<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  await client.query<Data, OperationVariables>({ query, variables, fetchPolicy: 'network-only' }).catch(() => {});
}
