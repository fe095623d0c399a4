/*
 * Answers requests for fixed pages and fonts from one table, keyed by path. Articles and tip
 * articles become a single HTML body, and the other pages a row of headed parts; both go through
 * the same layout, which adds the title and styles. The table holds functions, not answers, so a
 * page is rendered and a font read from disk only when its path is asked for.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import articles from './content/articles.json';
import pages from './content/pages.json';
import tipArticles from './content/tip-articles.json';
import type { Answer } from './call';

/** The app's own, by weight. */
const fonts = { 400: '/fonts/MirravelSans-Regular.ttf', 600: '/fonts/MirravelSans-SemiBold.ttf' };
/**
 * The addresses in these rules are also paths in the table below, so a font that moves in `fonts`
 * is still found.
 */
const fontFaces = Object.entries(fonts).map(
  ([weight, url]) => `@font-face { font-family: Mirravel; font-weight: ${weight}; src: url(${url}) }`,
);

/**
 * The ampersand goes first: in the other order "<" would become "&lt;" and then "&amp;lt;". Quotes
 * stay as they are, so this suits text between tags, not attribute values.
 */
const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/**
 * Escapes the title in both places itself but puts the body in as it comes, so callers pass a
 * plain title and finished HTML.
 */
const layout = (title: string, body: string): Answer => ({
  type: 'text/html; charset=utf-8',
  body: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escape(title)}</title>
<style>
  ${fontFaces.join('\n  ')}
  body { background: #fef8ef; color: #003349; font: 18px/1.6 Mirravel, sans-serif; margin: 0 auto; max-width: 36em; padding: 24px 20px 64px }
  h1, h2 { font-weight: 600; line-height: 1.25 }
  h1 { font-size: 1.65em }
  h2 { font-size: 1.25em; margin-top: 1.6em }
  img { border-radius: 4px; display: block; width: 100%; height: auto }
  blockquote { border-left: 4px solid #ef563c; margin: 1em 0; padding-left: 16px }
  .byline { color: #3b5863; font-size: 16px }
</style>
<main>
<h1>${escape(title)}</h1>
${body}
</main>`,
});

type Article = { title: string; body: string; byline?: string; picture?: string };
/**
 * The article's body is already HTML and is not escaped, while the byline is plain text.
 */
const articlePage = ({ title, body, byline, picture }: Article) =>
  layout(
    title,
    `${byline ? `<p class="byline">${escape(byline)}</p>` : ''}
${picture ? `<img src="/pictures/${picture}_wide.png" width="702" height="440" alt="">` : ''}
${body}`,
  );

const partsPage = ({ title, parts }: (typeof pages)[number]) =>
  layout(title, parts.map((part) => `<h2>${escape(part.title)}</h2>\n<p>${escape(part.body)}</p>`).join('\n'));

/**
 * When a path occurs twice the later entry wins: pages over fonts, and fonts over articles.
 */
const all = new Map<string, () => Answer>([
  ...[...articles, ...tipArticles].map((article): [string, () => Answer] => [article.path, () => articlePage(article)]),
  ...Object.values(fonts).map((path): [string, () => Answer] => [
    path,
    () => ({ type: 'font/ttf', body: readFileSync(join(__dirname, '../assets', path)) }),
  ]),
  ...pages.flatMap((page) => page.paths.map((path): [string, () => Answer] => [path, () => partsPage(page)])),
]);

/** A page of the organisation's site: an article, the terms, the privacy policy. Also their fonts. */
export const pageAt = (path: string) => all.get(path)?.();
