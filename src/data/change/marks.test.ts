import { gql, type TypedDocumentNode } from '@apollo/client';
import { renderInApp } from '@test/app';
import type { MarkName } from './marks';
import { marksLink } from './marksLink';
import { useSetMark } from './useSetMark';

const bookmark = { __typename: 'Bookmark', created_at: '2026-01-01' };

afterEach(() => jest.restoreAllMocks());

test.each<[name: MarkName, typeName: string, field: string, off: unknown, on: unknown]>([
  ['savedPost', 'Post', 'isBookmarked', false, true],
  ['savedArticle', 'Article', 'bookmark', null, bookmark],
  ['followedTopic', 'Topic', 'is_user_subscribed', false, true],
  ['savedTip', 'BHTip', 'saved', false, true],
  ['joinedGroup', 'Group', 'is_user_subscribed', false, true],
  ['hiddenPost', 'Post', 'status', 'VISIBLE', 'HIDDEN'],
  ['hiddenComment', 'Comment', 'status', 'VISIBLE', 'HIDDEN'],
])('%s holds over answers that lag behind, until one agrees', async (name, __typename, field, off, on) => {
  let told = off;
  const app = renderInApp(useSetMark, ({ id }) =>
    id // a mutation has an id
      ? { data: { bookmarkArticle: { __typename, id, bookmark } } }
      : { data: { record: { __typename, maybeId: '1', [field]: told } } },
  );
  app.client.setLink(marksLink(app.store).concat(app.client.link));
  const inner = field === 'bookmark' ? ' { created_at }' : '';
  const query: TypedDocumentNode<{ record: Record<string, unknown> }> = gql(
    `{ record { maybeId: id ${field}${inner} } }`,
  );
  const isOn = () => {
    const value = app.client.readQuery({ query })!.record[field];
    return value === true || value === 'HIDDEN' || !!(value as typeof bookmark | null)?.created_at;
  };
  const load = (answer: unknown) => {
    told = answer;
    return app.settle(() => app.client.query({ query, fetchPolicy: 'network-only' }));
  };

  await load(off);
  expect(isOn()).toBe(false);
  await app.settle(() => app.current()(name, '1', true));
  expect(isOn()).toBe(true);
  await load(off);
  expect(isOn()).toBe(true);
  await load(on);
  await load(off); // changed on another device
  expect(isOn()).toBe(false);

  await app.settle(() => app.current()(name, '1', true));
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000); // no list lags so long
  await load(off);
  expect(isOn()).toBe(false);
});
