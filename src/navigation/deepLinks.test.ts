import { createDeepLink, isDeepLink, parseDeepLink, type DeepLinkTarget } from './deepLinks';

const SITE = 'https://site.example';

test.each<[string, DeepLinkTarget]>([
  ['posts/p1', { type: 'post', postId: 'p1' }],
  ['groups/g1', { type: 'group', groupId: 'g1' }],
  ['comments/c1', { type: 'comment', commentId: 'c1' }],
  ['topics/adhd/related-groups', { type: 'topic', topic: 'adhd', section: 'related-groups' }],
  ['home/all-topics', { type: 'home', section: 'all-topics' }],
  ['community/new-groups', { type: 'community', section: 'new-groups' }],
  ['resources', { type: 'resources', section: 'main' }],
  ['resources/seasonal-2', { type: 'resources', section: 'pta' }],
  ['storybook/Button_Small', { type: 'storybook', screenName: 'Button_Small' }],
])('%s is written and read back', (path, target) => {
  const link = `${SITE}/community-app/${path}`;
  expect(createDeepLink(`${SITE}/old/path`, target)).toBe(link);
  expect(parseDeepLink(link, true)).toEqual(target);
});

test.each<[string, DeepLinkTarget | undefined]>([
  ['home', undefined],
  ['home/all-topics-and-more', { type: 'home', section: 'all-topics' }],
  ['topics/adhd+tips/other', { type: 'topic', topic: 'adhd tips', section: undefined }],
  ['profile/anything', { type: 'profile', section: 'main' }],
  ['profile/your-activity', { type: 'profile', section: 'your-activity' }],
  ['resources/seasonal-resource-3', { type: 'resources', section: 'seasonal-resource-3' }],
  ['resources/seasonal-5', { type: 'resources', section: 'main' }],
  [
    'resources/guide/executive-function',
    { type: 'resources', section: 'guide', topic: 'executive function', topicId: '61032ac91cd5d4a8d2961fdc' },
  ],
  ['bh/CALM_DOWN/home', { type: 'bh', module: 'CALM_DOWN', screenName: 'home' }],
  ['bh/CALM_DOWN', { type: 'bh' }],
  ['performance-test', { type: 'performance-test' }],
  ['storybook/', undefined],
  ['nowhere', undefined],
])('%s is read', (path, target) => expect(parseDeepLink(`/community-app/${path}`, false)).toEqual(target));

test('ids are encoded; a guide is named by its topic; what has no address of its own leads home', () => {
  expect(createDeepLink(SITE, { type: 'post', postId: 'a/b' })).toBe(`${SITE}/community-app/posts/a%2Fb`);
  const guide: DeepLinkTarget = { type: 'resources', section: 'guide', topic: 'written-expression' };
  expect(createDeepLink(SITE, guide)).toBe(`${SITE}/community-app/resources/guide/written-expression`);
  expect(createDeepLink(SITE, { type: 'profile', section: 'main' })).toBe(`${SITE}/community-app/home`);
  expect(isDeepLink(`${SITE}/community-app`)).toBe(false);
});
