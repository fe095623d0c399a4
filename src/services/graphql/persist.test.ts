import { InMemoryCache, gql } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { getInMemoryCacheOptions } from './cache';
import { cachePersistor, extractRefs, purgeCache } from './persist';

const start = async () => {
  const cache = new InMemoryCache(getInMemoryCacheOptions());
  await cachePersistor(cache, AsyncStorage);
  return cache;
};
const user = gql('{ currentUser { id name groups { items { id name } } } }');
const feed = gql('{ savedPosts { items { id } } }');

test('the next run knows the user and what belongs to them, but no feed', async () => {
  const first = await start();
  const groups = { items: [{ __typename: 'Group', id: '7', name: 'Sleep' }] };
  const data = { currentUser: { __typename: 'User', id: '1', name: 'Maya', groups } };
  first.writeQuery({ query: user, data });
  first.writeQuery({ query: feed, data: { savedPosts: { items: [{ __typename: 'Post', id: '5' }] } } });
  await waitFor(async () => expect(await AsyncStorage.getItem('graphql_cache')).not.toBeNull());

  const second = await start();
  expect(second.readQuery({ query: user })).toEqual(data);
  expect(second.readQuery({ query: feed })).toBeNull();

  await purgeCache(AsyncStorage);
  expect((await start()).readQuery({ query: user })).toBeNull();
});

test('the next run also knows a member who has read more than can be stored', async () => {
  const first = await start();
  const group = { __typename: 'Group', id: '7', name: 'Sleep' };
  const write = (name: string) =>
    first.writeQuery({
      query: user,
      data: { currentUser: { __typename: 'User', id: '1', name, groups: { items: [group] } } },
    });
  write('Maya');
  const posts = Array.from({ length: 1000 }, (_, id) => ({
    __typename: 'Post',
    id,
    body: 'We are all asleep. '.repeat(60),
  }));
  first.writeQuery({
    query: gql('{ group(id: "7") { id activity { items { id body } } } }'),
    data: { group: { ...group, activity: { items: posts } } },
  });
  write('Mayra');
  await waitFor(async () => expect(await AsyncStorage.getItem('graphql_cache')).toContain('Mayra'), { timeout: 3000 });
  expect((await start()).readQuery({ query: user })).toMatchObject({
    currentUser: { name: 'Mayra', groups: { items: [group] } },
  });
});

test('a snapshot that cannot be read is dropped', async () => {
  await AsyncStorage.setItem('graphql_cache', '{ half');
  expect((await start()).extract()).toEqual({});
  expect(await AsyncStorage.getItem('graphql_cache')).toBeNull();
});

const sorted = 'all_groups_posts:{"custom_sort":"MOST_RECENT"}';
const records = {
  ROOT_QUERY: { __typename: 'Query', currentUser: { __ref: 'User:1' }, groups: [{ __ref: 'Group:8' }] },
  'User:1': { id: '1', groups: { items: [{ __ref: 'Group:7' }] }, [sorted]: { items: [{ __ref: 'Post:5' }] } },
  'Group:7': { id: '7', owner: { __ref: 'User:1' } },
  'Group:8': { id: '8' },
  'Post:5': { id: '5' },
};

test.each([
  ['that leads through a reference', `ROOT_QUERY.currentUser.${sorted}`, ['Group:7', 'ROOT_QUERY', 'User:1']],
  ['whose middle is missing', `ROOT_QUERY.nobody.${sorted}`, ['Group:7', 'Post:5', 'ROOT_QUERY', 'User:1']],
])('what can be reached is kept, without a path %s', (_, path, expected) => {
  const kept = extractRefs(records, ['currentUser'], [path]);
  expect(Object.keys(kept).toSorted()).toEqual(expected);
  expect(kept.ROOT_QUERY).toEqual({ currentUser: { __ref: 'User:1' } });
  expect(Object.keys(records['User:1'])).toContain(sorted);
});
