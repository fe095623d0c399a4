/*
 * Serves Apollo operations from stored entries, which are grouped by the printed text of their
 * query. For a request the link takes the first entry of the group whose variables fit, waits for
 * its delay and then emits its result or error through an Observable. Entries stay in the list
 * after use, so their order decides when several fit.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { addTypenameToDocument, print } from '@apollo/client/utilities';
import type { DocumentNode } from 'graphql';
import { isDeepEqual } from '@/base/isDeepEqual';

type Variables = Record<string, unknown>;

export type MockedResponse = {
  /**
   * Without variables an entry fits requests that have none or only undefined ones. A function
   * decides for itself.
   */
  request: { query: DocumentNode; variables?: Variables | ((variables: Variables) => boolean) };
  /**
   * Not looked at when error is set, and overwritten at each matching request when newData is set.
   */
  result?:
    | { type: 'fetch_result'; result: ApolloLink.Result }
    | { type: 'fetch_result_promise'; promise: (variables: Variables) => Promise<ApolloLink.Result> }
    | (() => ApolloLink.Result);
  /** Thrown instead of giving a result. */
  error?: Error;
  /** Milliseconds. */
  delay?: number;
  /** Makes a new result for each request. */
  newData?: () => ApolloLink.Result;
};

// JSON drops undefined fields, which count as absent.
const plain = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
/**
 * Shows { id: undefined } as {"id":"<undefined>"}, where plain JSON would show {}. A function,
 * such as an entry's variables may be, has no JSON form and also appears as <undefined>.
 */
const display = (value: unknown) =>
  JSON.stringify(value, (_, inner) => (inner === undefined ? '<undefined>' : inner)) ?? '<undefined>';

/** Answers requests from a list, without a server. Each entry can answer any number of requests. */
export class MyMockLink extends ApolloLink {
  private mockedResponsesByKey: Record<string, MockedResponse[]> = {};

  constructor(
    responses: MockedResponse[] = [],
    private addTypename = true,
  ) {
    super();
    responses.forEach((response) => this.addMockedResponse(response));
  }

  addMockedResponse(response: MockedResponse) {
    // The entry is copied because request may write to its result, which would otherwise change
    // the caller's object.
    (this.mockedResponsesByKey[this.keyOf(response.request.query)] ??= []).push({ ...response });
  }

  override request(operation: ApolloLink.Operation) {
    const variables: Variables = operation.variables ?? {};
    const key = this.keyOf(operation.query);
    const responses = this.mockedResponsesByKey[key] ?? [];
    // Both sides lose their undefined fields before they are compared, while a function gets the
    // variables as they came.
    const match = responses.find(({ request: { variables: expected = {} } }) =>
      typeof expected === 'function' ? expected(variables) : isDeepEqual(plain(expected), plain(variables)),
    );
    if (match?.newData) match.result = { type: 'fetch_result', result: match.newData() };

    const answer = async () => {
      if (!match) throw new Error(describeMismatch(operation, responses));
      const { error, result } = match;
      if (error) throw error;
      if (!result) throw new Error(`Mocked response should contain either result or error: ${key}`);
      if (typeof result === 'function') return result();
      // Copied, since the same answer serves other requests.
      return result.type === 'fetch_result_promise' ? plain(await result.promise(variables)) : result.result;
    };
    return new Observable<ApolloLink.Result>((observer) => {
      // Even a delay of 0 goes through the timer, so nothing is emitted while the caller is still
      // subscribing.
      const timer = setTimeout(async () => {
        try {
          observer.next(await answer());
          observer.complete();
        } catch (error) {
          observer.error(error);
        }
      }, match?.delay ?? 0);
      return () => clearTimeout(timer);
    });
  }

  /**
   * Stored and incoming queries pass through the same steps, so they meet under one key even if
   * only one of them already has its __typename fields or they differ in whitespace.
   */
  private keyOf(query: DocumentNode) {
    return JSON.stringify({ query: print(this.addTypename ? addTypenameToDocument(query) : query) });
  }
}

function describeMismatch({ query, variables }: ApolloLink.Operation, responses: MockedResponse[]) {
  const lines = [
    `No more mocked responses for the query: ${print(query)}`,
    `Expected variables: ${display(variables)}`,
  ];
  if (responses.length)
    lines.push(
      '',
      `Failed to match ${responses.length} mock${responses.length === 1 ? '' : 's'} for this query, which had the following variables:`,
      ...responses.map(({ request }) => `  ${display(request.variables ?? {})}`),
    );
  return `${lines.join('\n')}\n`;
}
