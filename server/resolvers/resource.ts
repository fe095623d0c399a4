/*
 * Serves the help content that ships with the server: guides, printable downloads, behavior advice
 * and fixed pages. The content comes from JSON files and is the same for every member; the context
 * adds the origin for links and pictures and the topics of the world. Links are stored as article
 * ids and become full links in `linksTo`, which guides, tips and advice share.
 */
import coach from '../content/behavior-coach.json';
import guides from '../content/guides.json';
import pages from '../content/pages.json';
import printables from '../content/printables.json';
import { findArticle } from './article';
import { refuse, type Context } from '../community';
import { page, type PageArgs } from '../lists';

/**
 * Derived from the JSON, so a change in the shape of that file shows up as a type error here.
 */
export type Guide = (typeof guides)[number];
type Tip = { id: string; title: string; description: string; links?: string[] };

const linksTo = (ids: string[] = [], { origin }: Context) => ({
  items: ids.flatMap((id) => {
    // Ids without an article are skipped, so one outdated id costs its own link and not the whole
    // list. A missing list counts as empty.
    const article = findArticle(id);
    return article ? { id, url: origin + article.path, link_text: article.title, article } : [];
  }),
});
const links = { links: ({ links: ids }: Tip, _: unknown, context: Context) => linksTo(ids, context) };

/**
 * A guide is known under several ids, and any of them finds it.
 */
const guideOf = (id: string) =>
  guides.find(({ ids }) => Object.values(ids).includes(id)) ?? refuse(`There is no guide with the id "${id}".`);

/** The downloads of a section, by topic. */
function downloads(slug: string, { origin }: Context) {
  const section = printables.sections.find((one) => one.slug === slug);
  // Topics appear in the order in which they first occur in the file. Three downloads on Reading,
  // Math and Reading give two entries, Reading with two links and Math with one.
  const found = printables.downloads.filter((one) => one.section === slug);
  return [...new Set(found.map(({ topic }) => topic))].map((topic) => ({
    id: `${slug}-${topic.toLowerCase().replaceAll(' ', '-')}`,
    topic,
    section: section && { ...section, image_url: `${origin}/pictures/${section.picture}_wide.png` },
    links: {
      items: found
        .filter((one) => one.topic === topic)
        .map(({ id, title, path }) => ({ id, url: origin + path, link_text: title })),
    },
  }));
}

export const resource = {
  Tip: links,
  Behavior: links,
  LTD: {
    thumbnail_img: ({ picture }: Guide, _: unknown, { origin }: Context) => `${origin}/pictures/${picture}_thumb.svg`,
    hero_img: ({ picture }: Guide, _: unknown, { origin }: Context) => `${origin}/pictures/${picture}_hero.svg`,
    tips: ({ tips }: Guide) => ({ items: tips }),
    behaviors: ({ behaviors }: Guide) => ({ items: behaviors }),
    dive_deeper_links: (guide: Guide, _: unknown, context: Context) => linksTo(guide.dive_deeper_links, context),
  },
  JorivaGuide: {
    // Guides and topics are matched by name, ignoring case; a guide without a topic of that name
    // gets undefined.
    topic: ({ title }: Guide, _: unknown, { world }: Context) =>
      [...world.topics.values()].find(({ name }) => name.toLowerCase() === title.toLowerCase()),
  },
  Query: {
    ltds: () => ({ items: guides }),
    // Returns the id that was asked for, as the guide itself has several and the caller should
    // find its own again.
    ltd: (_: unknown, { id }: { id: string }) => ({ ...guideOf(id), id }),
    jorivaGuide: (_: unknown, { id }: { id: string }) => ({ ...guideOf(id), id }),
    rcPrintableDownloads: (
      _: unknown,
      { section, ...args }: PageArgs & { section?: string | null },
      context: Context,
    ) => page(downloads(section ?? 'printable-downloads', context), args),
    behaviorCoachInitData: () => coach,
    behaviorCoachTips(_: unknown, { age, behavior }: { age: string; behavior: string }, context: Context) {
      // Age and behavior must both match exactly; there is no fallback to a neighbouring age.
      const advice =
        coach.advice.find((one) => one.age === age && one.behavior === behavior) ??
        refuse('There is no advice for this age and behavior.');
      return { tips: { items: advice.tips }, links: linksTo(advice.links, context) };
    },
    termsOfService: (_: unknown, { id }: { id: string }) => pages.find((one) => one.id === id),
    currentAppStoreVersions: () => ({ apple_appstore: '1.0.0', google_play: '1.0.0' }),
  },
};
