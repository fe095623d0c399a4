import type { HomeEntry, SectionName } from '@/data/feed/simplifiedHomeMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SharedFeedItem } from '@/feed/feedItems';

/** Loads more entries of a section. `button` is the one that was pressed. */
export type More = { load: (button?: MoreButton) => void; busy: boolean; isOver: boolean };
export type MoreButton = { title: string; id: string; kind: string; eventName: string };

const titles = {
  EXPERT: 'Latest from your experts',
  COMMUNITY: 'Latest from your community',
  RESOURCES: 'Articles and resources',
  TIPS: 'Quick tips',
};

const buttons: Partial<Record<SectionName, MoreButton>> = {
  EXPERT: {
    title: 'More from your experts',
    id: 'expert',
    kind: 'latest_from_your_experts',
    eventName: 'more_from_your_experts',
  },
  COMMUNITY: {
    title: 'More from your community',
    id: 'community',
    kind: 'latest_from_your_community',
    eventName: 'more_from_your_community',
  },
  RESOURCES: {
    title: 'More articles and resources',
    id: 'resources',
    kind: 'articles_and_resources',
    eventName: 'more_articles_and_resources',
  },
};

const paddingBelow = 'sizeSpacer3';

/** `id` tells apart the same post in two sections. */
function makeItem(entry: HomeEntry, id: string | undefined): SharedFeedItem {
  switch (entry.type) {
    case 'post':
      return { type: 'modern_post', id, post: entry, paddingBelow };
    case 'prompt':
      return { type: 'prompt', id, prompt: entry, promptId: entry.id, paddingBelow };
    case 'Article':
      return { type: 'article', id, article: entry, articleId: entry.id, paddingBelow };
    case '101Guide':
      return { type: 'joriva_guide101', id, jorivaGuide101: entry, paddingBelow };
  }
}

const makeIntroductions = (posts: SimplifiedPost[], more?: More): SharedFeedItem[] => [
  {
    type: 'border',
    id: 'divider',
    divider: 'triangle',
    fromBackgroundColor: 'colorBackgroundHighPeachTint',
    toBackgroundColor: 'colorBackgroundPageCreamLite',
    paddingBelow: 'sizeSpacer4',
  },
  {
    type: 'meet_the_community_no_gradient',
    id: 'meet_the_community_carousel',
    posts,
    onEndReached: () => more?.isOver || more?.load(),
    backgroundColor: 'primary',
    paddingBelow: 'sizeSpacer5',
  },
];

export function mapperSections(section: SectionName, entries: HomeEntry[], more?: More): SharedFeedItem[] {
  if (!entries.length) return [];
  if (section === 'INTRODUCTION')
    return makeIntroductions(
      entries.filter((entry) => entry.type === 'post'),
      more,
    );
  const button = buttons[section];
  return [
    { type: 'section_name', id: section, title: titles[section], paddingBelow },
    ...entries.map((entry) => makeItem(entry, entry.id && `${section} ${entry.id}`)),
    ...(button && more && !more.isOver ? [makeButton(button, more)] : []),
    { type: 'empty_space', id: section, height: 52, paddingBelow },
  ];
}

const makeButton = (button: MoreButton, { load, busy }: More): SharedFeedItem => ({
  type: 'load_more',
  id: button.id,
  title: button.title,
  kind: button.kind,
  howManyMore: 5,
  isFullWidth: true,
  loading: busy,
  onPress: () => load(button),
  paddingBelow,
});

/** The sections load together. */
export const loadingItem: SharedFeedItem = {
  type: 'loading',
  id: 'feed',
  title: 'Loading feed...',
  paddingBelow: 'sizeSpacer4',
};
