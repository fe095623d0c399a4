import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

/** Asks the server again, for all that show the answer. It never fails: what is held then stays as it is. */
export async function refresh<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  await client.query<Data, OperationVariables>({ query, variables, fetchPolicy: 'network-only' }).catch(() => {});
}
