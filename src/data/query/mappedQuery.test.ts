import { gql, type TypedDocumentNode } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { act } from '@testing-library/react-native';
import { makeReason } from '@/base/devReasons';
import { build, cleanArray, required } from '@/base/mapper';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { renderInApp } from '@test/app';
import { useMappedLazyQueryV2, useMappedQueryArrayV2, useMappedQueryV2 } from './mappedQuery';
import { useMappedLazyQuery, useMappedQuery } from './olderMappedQuery';

const mockToast = jest.fn();
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  useToast: () => mockToast,
}));

type Group = { __typename: 'Group'; id: string; name: string | null; description: string };
type Groups = { groups: { __typename: 'GroupPage'; items: Group[] } };
const GROUPS: TypedDocumentNode<Groups, { skip: number; limit: number }> = gql`
  query Groups($skip: Int, $limit: Int) {
    groups(skip: $skip, limit: $limit) {
      items {
        id
        name
        description
      }
    }
  }
`;
const page = (...names: (string | null)[]) => ({
  data: {
    groups: {
      __typename: 'GroupPage',
      items: names.map((name, id) => ({ __typename: 'Group', id: name ?? id, name, description: 'For us all' })),
    },
  },
});
const cleanGroup = build('cleanGroup', ({ name }: Group) => ({ name: required(name, 'no name') }));
const mapGroups = ({ data }: { data?: Groups }) => cleanArray(cleanGroup, data?.groups.items);
const options = { name: 'Groups', variables: { skip: 0, limit: 2 } };
const useGroups = () => useMappedQueryArrayV2(mapGroups, GROUPS, options);

const serverError = () => {
  throw new ServerError('Broken', { response: new Response(null, { status: 500 }), bodyText: '' });
};
const graphQLError = () => ({ errors: [{ message: 'Not yours' }] });

beforeEach(() => mockToast.mockClear());

test('one bad record hides no other, and is logged once', async () => {
  const app = renderInApp(useGroups, () => page('A', null, 'B'));
  expect(app.current()).toMatchObject({ mappedData: [], devReason: null, loading: true });
  await app.settle();
  expect(app.current()).toMatchObject({
    mappedData: [{ name: 'A' }, { name: 'B' }],
    devReason: { __dev__reason: 'no name' },
  });
  await app.settle(() => app.current().refetch());
  expect(app.logged.mock.calls).toEqual([
    ['cleanGroup : no name', { __dev__data: { __typename: 'Group', id: 1, name: null, description: '…' } }],
  ]);
});

test('a connection cut in the middle of a page: each item once, in order, and known ones stay the same', async () => {
  const all = ['A', 'B', 'C', 'D', 'E'];
  let isCut = true;
  const app = renderInApp(useGroups, ({ skip, limit }) => {
    if (skip && isCut) throw new TypeError('Network request failed');
    return page(...all.slice(skip, skip + limit));
  });
  await app.settle();
  const [first] = app.current().mappedData;
  const more = () => app.current().fetchMore({ variables: { skip: app.current().mappedData.length } });

  await app.settle(() => expect(more()).rejects.toThrow('Network request failed'));
  expect(mockToast.mock.calls).toEqual([
    ['We’re having trouble loading more content right now, please try again later.'],
  ]);
  expect(app.current()).toMatchObject({ loading: false, mappedData: [{ name: 'A' }, { name: 'B' }] });

  isCut = false;
  await app.settle(more);
  await app.settle(more);
  expect(app.current().mappedData.map((group) => group.name)).toEqual(all);
  expect(app.current().mappedData[0]).toBe(first);
});

test.each([
  ['an error of the server', serverError, false, { serverError: true }, 500],
  ['another error', graphQLError, false, undefined, 'NO STATUS'],
  ['another error where the screen asks for it', graphQLError, true, {}, 'NO STATUS'],
])('%s', async (_, answer, handleFullScreenError, params, status) => {
  const app = renderInApp(() => useMappedQueryV2(mapGroups, GROUPS, { ...options, handleFullScreenError }), answer);
  await app.settle();
  expect(app.navigation.getCurrentRoute()).toMatchObject(
    params ? { name: 'NoContentScreen', params: { screen: 'Home', ...params } } : { name: 'Home' },
  );
  expect(app.logged.mock.calls).toEqual([
    [`Status code [${status}] returned from MappedQuery [Groups] on route [Home]`, { details: expect.any(String) }],
  ]);
});

test('Reload loads once more, and an error of the server opens the no-content screen again', async () => {
  let isBroken = true;
  const app = renderInApp(useGroups, () => (isBroken ? serverError() : page('A')));
  const reload = () => app.settle(() => app.navigation.navigate('Home', { refetch: true }, { merge: true, pop: true }));
  await app.settle();
  await reload();
  expect(app.navigation.getCurrentRoute()?.name).toBe('NoContentScreen');

  isBroken = false;
  await reload();
  expect(app.navigation.getCurrentRoute()).toMatchObject({ name: 'Home', params: { refetch: false } });
  expect(app.current().mappedData).toEqual([{ name: 'A' }]);
  expect(app.requests).toHaveLength(3);
});

test('a record with parts that failed is shown, and each reason logged', async () => {
  const reasons = ['no picture', 'no link'].map((text) => makeReason('cleanCard')(text, 1));
  const card = { devReasonLogs: reasons };
  const mapCard = ({ data }: { data?: Groups }) => data && card;
  const app = renderInApp(
    () => useMappedQueryV2(mapCard, GROUPS, options),
    () => page(),
  );
  expect(app.current().mappedData).toBeUndefined();
  await app.settle();
  expect(app.current().mappedData).toBe(card);
  expect(app.logged.mock.calls.map(([message]) => message)).toEqual(['cleanCard : no picture', 'cleanCard : no link']);
});

test('the testers’ log times a load from its start to its end', async () => {
  const app = renderInApp(useGroups, () => page());
  await app.settle();
  act(() => void app.store.dispatch(appLifecycleActions.setPerformanceLogEnabled(true)));
  const statuses = () => Object.values(app.store.getState().performance.Groups!.log).map((load) => load.status);
  act(() => void app.current().refetch());
  await app.settle();
  expect(statuses()).toEqual(['stopped']);
  act(() => void app.current().refetch());
  app.unmount();
  expect(statuses()).toEqual(['stopped', 'orphaned']);
});

test('a lazy query has no record until it is run', async () => {
  const mapFirst = ({ data }: { data?: Groups }) => cleanGroup(data?.groups.items[0]);
  const app = renderInApp(
    () => useMappedLazyQueryV2(mapFirst, GROUPS, { name: 'Groups' }),
    () => page('A'),
  );
  expect(app.current()[1].mappedData).toBeNull();
  await app.settle(() => app.current()[0]({ variables: { skip: 0, limit: 1 } }));
  expect(app.current()[1].mappedData).toEqual({ name: 'A' });
});

test('the older hook hands on reasons without logging them', async () => {
  const mapper = ({ mapperContext }: { mapperContext?: string }) => makeReason('cleanCard')(`no ${mapperContext}`, 1);
  const useCard = () => useMappedQuery(GROUPS, { ...options, mapper, mapperContext: 'link' });
  const app = renderInApp(useCard, () => page());
  await app.settle();
  expect(app.current().mappedData.__dev__reason).toBe('no link');
  expect(app.logged).not.toHaveBeenCalled();
});

test('the older lazy hook: a run never fails, and an error of the server leaves the screen as it is', async () => {
  const useLazyGroups = () =>
    useMappedLazyQuery(GROUPS, { name: 'Groups', mapper: mapGroups, handleFullScreenError: true });
  const app = renderInApp(useLazyGroups, serverError);
  await app.settle();
  expect(app.requests).toEqual([]);
  await app.settle(async () => {
    expect(await app.current()[1].fetchMore({})).toEqual({});
    const [run] = app.current();
    expect(await run({ variables: { skip: 0, limit: 2 } })).toEqual({
      error: expect.objectContaining({ statusCode: 500 }),
    });
  });
  expect(app.navigation.getCurrentRoute()?.name).toBe('Home');
  expect(app.logged).toHaveBeenCalledTimes(1);
});
