import tipArticles from '../content/tip-articles.json';
import { articleAt } from './article';
import { refuse, type Context } from '../community';

/** The preview of a link. The server works offline, so of other sites it shows the host name only. */
export function previewOf(link: string, { origin }: Context) {
  const url = URL.canParse(link, origin) ? new URL(link, origin) : refuse('This is not a web address.');
  const article = articleAt(url.pathname);
  if (!article) {
    const title = tipArticles.find(({ path }) => path === url.pathname)?.title;
    return { url: url.href, title: title ?? url.hostname.replace(/^www\./, '') };
  }
  const { title, description, picture } = article;
  return { url: url.href, title, description, image: `${origin}/pictures/${picture}_wide.png` };
}

export const preview = {
  Query: { urlPreview: (_: unknown, { url }: { url: string }, context: Context) => previewOf(url, context) },
};
