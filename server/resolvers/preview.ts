import { articleAt } from './article';
import { refuse, type Context } from '../community';

/** The preview of a link. The server works offline, so of other sites it shows the host name only. */
export function previewOf(link: string, { origin }: Context) {
  const url = URL.canParse(link, origin) ? new URL(link, origin) : refuse('This is not a web address.');
  const article = articleAt(url.pathname);
  return article
    ? {
        url: url.href,
        title: article.title,
        description: article.description,
        image: `${origin}/pictures/${article.picture}_wide.png`,
      }
    : { url: url.href, title: url.hostname.replace(/^www\./, '') };
}

export const preview = {
  Query: { urlPreview: (_: unknown, { url }: { url: string }, context: Context) => previewOf(url, context) },
};
