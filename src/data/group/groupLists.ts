import { listSource } from '../query/usePagedList';
import { ALL_GROUPS, MY_GROUPS, NEW_GROUPS, POPULAR_GROUPS } from './groupDocuments';
import { cleanMinimalGroupsV2 } from './groupMapper';

const map = cleanMinimalGroupsV2;

export const allGroups = listSource({ name: 'AllGroups', document: ALL_GROUPS, page: (data) => data.groups, map });

export const popularGroups = listSource({
  name: 'PopularGroups',
  document: POPULAR_GROUPS,
  page: (data) => data.popularGroups,
  map,
});

export const newGroups = listSource({ name: 'NewGroups', document: NEW_GROUPS, page: (data) => data.newGroups, map });

export const myGroups = listSource({
  name: 'MyGroups',
  document: MY_GROUPS,
  page: (data) => data.currentUser?.groups,
  map,
});
