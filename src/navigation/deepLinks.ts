/**
 * Turns places in the app into link paths and reads links back into places. Both directions share
 * `DeepLinkTarget`: `linkWithin` and `createDeepLink` write it through `pathOf`, and
 * `parseDeepLink` reads it from what follows `PATH_START`. Writing relies on `resourcePaths`,
 * reading on the section lists, `seasons` and `guides`, so a new section has to be added on both
 * sides. Nothing here navigates or keeps state; callers act on the target they get, or on
 * undefined when a link names no known place.
 */
type HomeSection =
  | 'latest-from-your-groups'
  | 'your-topic'
  | 'adjacent-topic'
  | 'new-at-mirravel'
  | 'all-popular-groups'
  | 'all-topics'
  | 'select-your-group';
type CommunitySection =
  | 'latest-from-your-groups'
  | 'recommended-for-you'
  | 'all-groups'
  | 'select-your-group'
  | 'new-groups';
type TopicSection = 'recommended-for-you' | 'related-groups' | 'new-at-mirravel';
type ProfileSection =
  | 'main'
  | 'public-information'
  | 'topics-you-follow'
  | 'your-groups'
  | 'your-activity'
  | 'notifications';
type ResourcesSection =
  | 'main'
  | 'behavior-coach'
  | 'printable-downloads'
  | 'back-to-school'
  | 'pta'
  | 'seasonal-resource-3'
  | 'seasonal-resource-4';

/** A place in the app that a link can open. */
export type DeepLinkTarget =
  | { type: 'group'; groupId: string }
  | { type: 'post'; postId: string }
  | { type: 'comment'; commentId: string }
  | { type: 'topic'; topic: string; section?: TopicSection }
  | { type: 'home'; section?: HomeSection }
  | { type: 'community'; section?: CommunitySection }
  | { type: 'profile'; section: ProfileSection }
  | { type: 'resources'; section: ResourcesSection }
  | { type: 'resources'; section: 'guide'; topic: string; topicId?: string }
  | { type: 'storybook'; screenName: string }
  | { type: 'bh'; module?: string; screenName?: string }
  | { type: 'performance-test' };

const PATH_START = '/community-app/';

/**
 * Tests only for the marker, anywhere in the text. A true answer does not promise a place:
 * `/community-app/unknown` passes here, but `parseDeepLink` gives undefined for it.
 */
export const isDeepLink = (text: string) => text.includes(PATH_START);

/** Links come from members: other schemes could run code or start other apps. */
export const isWebPage = (link: string) => /^https?:\/\//i.test(link);

/**
 * The array type also accepts a shorter list: a section left out here still compiles, but its
 * links are no longer recognized.
 */
const homeSections: HomeSection[] = [
  ...(['latest-from-your-groups', 'your-topic', 'adjacent-topic', 'new-at-mirravel'] as const),
  ...(['all-popular-groups', 'all-topics', 'select-your-group'] as const),
];
const communitySections: CommunitySection[] = [
  ...(['latest-from-your-groups', 'recommended-for-you', 'all-groups', 'select-your-group', 'new-groups'] as const),
];
const topicSections: TopicSection[] = ['recommended-for-you', 'related-groups', 'new-at-mirravel'];
/**
 * `main` is left out because it has no word in the path: `pathOf` writes plain `profile`, and the
 * parser falls back to `main`.
 */
const profileSections: ProfileSection[] = [
  ...(['public-information', 'topics-you-follow', 'your-groups', 'your-activity', 'notifications'] as const),
];

const resourcePaths: Record<ResourcesSection, string> = {
  main: 'resources',
  'behavior-coach': 'resources/behavior-coach',
  'printable-downloads': 'resources/printable-downloads',
  'back-to-school': 'resources/seasonal-1',
  pta: 'resources/seasonal-2',
  'seasonal-resource-3': 'resources/seasonal-3',
  'seasonal-resource-4': 'resources/seasonal-4',
};
/**
 * The position is the number in the link minus one, so the order must match `resourcePaths`: `pta`
 * is written as `seasonal-2` and read back as `seasons[1]`.
 */
const seasons: ResourcesSection[] = ['back-to-school', 'pta', 'seasonal-resource-3', 'seasonal-resource-4'];

// The servers know a guide by an id, which differs between the back-end stacks.
const guides = [
  { word: 'adhd', topic: 'adhd', prod: '612d04bb24193186932ea276', qa: '61032ac61cd5d4a8d2961f8f' },
  { word: 'dyscalculia', topic: 'dyscalculia', prod: '612d04be24193186932ea290', qa: '61032ac71cd5d4a8d2961fa9' },
  { word: 'dyslexia', topic: 'dyslexia', prod: '612d04c024193186932ea2ab', qa: '61032ac81cd5d4a8d2961fc4' },
  { word: 'exec', topic: 'executive function', prod: '612d04c224193186932ea2c3', qa: '61032ac91cd5d4a8d2961fdc' },
  { word: 'written', topic: 'written expression', prod: '612d04c424193186932ea2d9', qa: '61032aca1cd5d4a8d2961ff2' },
];

/**
 * Drops missing and empty parts, so an absent section leaves no trailing slash: `topics`, `adhd`
 * and undefined give `topics/adhd`.
 */
const joined = (...words: (string | undefined)[]) => words.filter(Boolean).join('/');

function pathOf(target: DeepLinkTarget): string | undefined {
  const encoded = encodeURIComponent;
  switch (target.type) {
    case 'group':
      return `groups/${encoded(target.groupId)}`;
    case 'post':
      return `posts/${encoded(target.postId)}`;
    case 'comment':
      return `comments/${encoded(target.commentId)}`;
    case 'topic':
      return joined('topics', encoded(target.topic), target.section);
    case 'home':
    case 'community':
      return joined(target.type, target.section);
    case 'profile':
      return joined('profile', target.section === 'main' ? undefined : target.section);
    case 'resources':
      // The guide's id is not written. The parser looks it up again from the topic, so the same
      // link opens the right guide on either stack.
      return target.section === 'guide' ? `resources/guide/${encoded(target.topic)}` : resourcePaths[target.section];
    case 'storybook':
      // Not encoded, since the parser takes everything after `storybook/` as the name, slashes
      // included.
      return `storybook/${target.screenName}`;
    case 'bh':
      return joined('bh', target.module, target.screenName);
    case 'performance-test':
      return target.type;
  }
}

/** The link to a place from within the app, without a site. */
export const linkWithin = (target: DeepLinkTarget) => `${PATH_START}${pathOf(target) ?? ''}`;

/** These show everybody their own: what is sent to others leads home. */
const isPersonal = ({ type }: DeepLinkTarget) => type === 'profile' || type === 'bh' || type === 'performance-test';

/** The link to a place for others, on the site that `baseUrl` names. */
export function createDeepLink(baseUrl: string, target: DeepLinkTarget) {
  const path = isPersonal(target) ? 'home' : pathOf(target);
  if (!path) return baseUrl;
  // Throws if `baseUrl` is not an absolute URL. Setting `pathname` replaces the base's own path,
  // keeps its query, and leaves escapes such as `%20` as they are.
  const url = new URL(baseUrl);
  url.pathname = PATH_START + path;
  return url.href;
}

/**
 * Matches by prefix, so text after the section does no harm: `all-groups/x` gives `all-groups`.
 * The first match wins, so a section that begins like a longer one would have to come after it.
 */
const sectionAfter = <Section extends string>(path: string, sections: Section[]) =>
  sections.find((section) => path.startsWith(section));

/**
 * `replace` with a string changes only the first space, which is enough for topics of two words.
 * `executive-function` still starts with `exec`, so its link is read back as the same guide.
 */
export const guideTargets = (isProd: boolean) =>
  guides.map(({ topic, prod, qa }) => ({
    type: 'resources' as const,
    section: 'guide' as const,
    topic: topic.replace(' ', '-'),
    topicId: isProd ? prod : qa,
  }));

function parseResources(path: string, isProd: boolean): DeepLinkTarget {
  const section = sectionAfter(path, ['behavior-coach', 'printable-downloads']);
  if (section) return { type: 'resources', section };
  // Accepts both spellings: `seasonal-3` and `seasonal-resource-3` give 3, hence `seasons[2]`. The
  // pattern lets only 1 to 4 through, which keeps the index within the four entries.
  const season = /^seasonal-(?:resource-)?([1-4])/.exec(path)?.[1];
  if (season) return { type: 'resources', section: seasons[Number(season) - 1]! };
  const guide = guides.find(({ word }) => path.startsWith(`guide/${word}`));
  if (!guide) return { type: 'resources', section: 'main' };
  return { type: 'resources', section: 'guide', topic: guide.topic, topicId: isProd ? guide.prod : guide.qa };
}

function parseTopic(path: string): DeepLinkTarget | undefined {
  const [name, word] = path.split('/');
  if (!name) return undefined;
  const topic = name.replace(/\+|%20/g, ' ');
  // The section must equal the whole second segment, unlike the prefix match of `sectionAfter`.
  // Otherwise the topic opens without a section.
  return { type: 'topic', topic, section: topicSections.find((section) => section === word) };
}

/** The place that a link or its path stands for. `isProd`: whether the app uses the production stack. */
export function parseDeepLink(link: string, isProd: boolean): DeepLinkTarget | undefined {
  // Whatever precedes the marker is ignored, so a full address and a bare path read alike. A bare
  // path starts at 0, which is why only negative values mean "not found".
  const start = link.indexOf(PATH_START);
  if (start < 0) return undefined;
  const path = link.slice(start + PATH_START.length);
  // Gives undefined if the word is absent, but an empty text if nothing follows it. The checks
  // below depend on this: a truthy test demands something after the word, while `!== undefined`
  // also accepts the bare word.
  const after = (word: string) => (path.startsWith(word) ? path.slice(word.length) : undefined);
  const segment = (word: string) => after(word)?.split('/')[0];

  const [groupId, postId, commentId] = [segment('groups/'), segment('posts/'), segment('comments/')];
  if (groupId) return { type: 'group', groupId };
  if (postId) return { type: 'post', postId };
  if (commentId) return { type: 'comment', commentId };
  if (after('topics/')) return parseTopic(after('topics/')!);

  // The empty fallback matches no section. A link to `home` without a known section passes all
  // later checks too and ends as undefined; `community` behaves the same.
  const home = sectionAfter(after('home/') ?? '', homeSections);
  if (home) return { type: 'home', section: home };
  const community = sectionAfter(after('community/') ?? '', communitySections);
  if (community) return { type: 'community', section: community };

  if (after('performance-test') !== undefined) return { type: 'performance-test' };
  if (after('profile') !== undefined)
    return { type: 'profile', section: sectionAfter(after('profile/') ?? '', profileSections) ?? 'main' };
  if (after('resources') !== undefined) return parseResources(after('resources/') ?? '', isProd);

  const screenName = after('storybook/');
  if (screenName) return { type: 'storybook', screenName };
  if (after('bh') === undefined) return undefined;
  // Both parts are needed to name an exercise: `bh/x` alone gives the plain `bh` target, and parts
  // after the second are dropped.
  const [module, screen] = (after('bh/') ?? '').split('/');
  return module && screen ? { type: 'bh', module, screenName: screen } : { type: 'bh' };
}
