/*
 * Turns one section of the simplified feed into cards for the home screen. The section's name and
 * list are checked first, and a fault there refuses the whole section. Then each entry is matched
 * against the types that its section has and goes to the cleaner for its `__typename`. What a
 * cleaner refuses is dropped, and the rest keep their order.
 */
import type { Mapped } from '@/base/devReasons';
import { build, optional, refuse, required } from '@/base/mapper';
import { cleanArticleV2, type SimplifiedArticle } from '../article/articleMapper';
import { cleanSimplifiedFeedPostV2, type SimplifiedPost } from '../post/postMapper';
import { cleanFeedPromptV2, type SimplifiedPrompt } from '../prompt/promptMapper';
import type { FeedArticleFragment, FeedGuideFragment, SimplifiedFeedQuery } from '../types';

/** A card that opens a guide. */
export type GuideCard = {
  id: string;
  title: string;
  description: string;
  /** The text of its button. */
  cta: string;
  link: string;
  svgUrl: string;
  backgroundColor: string;
  borderColor: string;
  type: '101Guide';
};

export type HomeEntry = SimplifiedPost | SimplifiedPrompt | SimplifiedArticle | GuideCard;

type Section = NonNullable<NonNullable<NonNullable<SimplifiedFeedQuery['simplifiedFeed']>['sections']>[number]>;
type Entry = NonNullable<NonNullable<Section['items']>[number]>;
type EntryName = Entry['__typename'];

/** The types of entries in each section of the simplified feed. */
const sections = {
  EXPERT: ['Post'],
  COMMUNITY: ['Post'],
  RESOURCES: ['Article', 'JorivaGuide101'],
  TIPS: ['Prompt'],
  INTRODUCTION: ['Post'],
} satisfies Record<string, EntryName[]>;
export type SectionName = keyof typeof sections;

export type HomeSection = { section: SectionName; items: HomeEntry[] };

/**
 * Shared by all the checks of a guide, so the reason doesn't tell which field was missing.
 */
const INVALID = 'No valid id, title, description, borderColor, backgroundColor, svgUrl, link, or cta';

export const cleanGuideV2 = build('cleanGuideV2', (guide: FeedGuideFragment): GuideCard => ({
  id: required(guide.id, INVALID),
  title: required(guide.title, INVALID),
  description: required(guide.description, INVALID),
  cta: required(guide.cta, INVALID),
  link: required(guide.link, INVALID),
  svgUrl: required(guide.svgUrl, INVALID),
  backgroundColor: required(guide.backgroundColor, INVALID),
  borderColor: required(guide.borderColor, INVALID),
  type: '101Guide',
}));

/**
 * The feed asks for the id and title as `maybeId` and `maybeTitle`; they get their plain names
 * back here, which the article mapper expects.
 */
const cleanFeedArticle = build('cleanArticleV2', ({ maybeId, maybeTitle, ...article }: FeedArticleFragment) =>
  optional(cleanArticleV2({ ...article, id: maybeId, title: maybeTitle })),
);

/**
 * The type demands a cleaner for every `__typename` in the query's answer, so a new one there
 * doesn't compile until it is handled here.
 */
const cleaners: { [Name in EntryName]: (entry: Extract<Entry, { __typename: Name }>) => Mapped<HomeEntry> } = {
  Post: cleanSimplifiedFeedPostV2,
  Prompt: cleanFeedPromptV2,
  Article: cleanFeedArticle,
  JorivaGuide101: cleanGuideV2,
};

/**
 * `in` would accept inherited names as well: for 'toString' the lookup would give a function,
 * which has no `includes`.
 */
const isSectionName = (name: string): name is SectionName => Object.hasOwn(sections, name);

/** Leaves out refused entries, and those of a type that the section doesn't have. */
export const cleanSimplifiedHomeV2 = build(
  'cleanSimplifiedHome',
  ({ section, items }: { section: string | null; items: readonly ({ __typename: EntryName } | null)[] | null }) => {
    // The name is settled before the list, so a section with neither is refused as 'section null'.
    const name = section ?? refuse(section === null ? 'section null' : 'section undefined');
    const entries = items ?? refuse(items === null ? 'section items null' : 'section items undefined');
    if (!isSectionName(name)) return refuse('invalid section type');
    // Widened so that `includes` takes any entry name. The narrower type of a section, such as
    // `'Post'[]`, would accept only its own.
    const parts: EntryName[] = sections[name];
    // The type is checked before a cleaner is called. The cast is there because TypeScript can't
    // see that the cleaner found by an entry's name fits that same entry.
    const clean = (entry: { __typename: EntryName } | null) =>
      entry && parts.includes(entry.__typename)
        ? optional((cleaners[entry.__typename] as (entry: object) => Mapped<HomeEntry>)(entry))
        : undefined;
    // An empty array adds nothing in `flatMap`: a valid guide, a null and a valid article in
    // RESOURCES give two cards.
    return { section: name, items: entries.flatMap((entry) => clean(entry) ?? []) };
  },
  'null data',
);
