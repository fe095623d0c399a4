import { dropMention, findTyped, putMention, splitHighlightableTags } from './mentions';
import type { RichBodyTag } from './richText';

const tag = (content: string, id = content): RichBodyTag => ({ content, tagged_object: { id, type: 'USER' } });
const ana = tag('Ana R.');
const group = tag('Parents (K+)');

/** "|" marks the cursor. */
const read = (marked: string) => ({ text: marked.replace('|', ''), cursor: marked.indexOf('|') });

test.each([
  ['Hi @|', undefined, '@'],
  ['Hi @ja|', 'ja', '@ja'],
  ['line\n@ja|', 'ja', '@ja'],
  ['Hi @ja.|', undefined, '@ja.'],
  ['Hi @ja |', undefined, undefined],
  ['mail@ja|', undefined, undefined],
  ['Hi @j|a, and so on', 'ja', '@ja'],
  ['Hi @Ángel|a”', 'Ángela', '@Ángela'],
  ['Ask @Jo-An|’s mum', 'Jo-An', '@Jo-An'],
  ['Hi |@ja', undefined, undefined],
])('"%s" searches for %s', (marked, name, word) => {
  const { text, cursor } = read(marked);
  const typed = findTyped(text, cursor);
  expect([typed?.name, typed?.word]).toEqual([name, word]);
});

test('a mention takes the place of the "@" word alone, and keeps its own among members of one name', () => {
  const [first, second] = [tag('Ann B.', '1'), tag('Ann B.', '2')];
  const { text, cursor } = read('@an|, ask Ann B. too');
  const written = putMention({ text, tags: [second] }, findTyped(text, cursor)!, first);
  expect(written).toEqual({ text: 'Ann B., ask Ann B. too', tags: [first, second] });
});

test.each([
  ['right behind the mention', 'Hi Ana R.|', [ana], 'Hi '],
  ['right behind one in the middle', 'Hi Ana R.|, and Parents (K+)', [ana, group], 'Hi , and Parents (K+)'],
  ['inside the mention', 'Hi Ana| R.', [ana], undefined],
  ['behind another letter', 'Hi Ana R.x|', [ana], undefined],
  ['behind the same words, typed by hand', 'Ana R. and Ana R.|', [ana], undefined],
])('Backspace %s', (_, marked, tags, left) => {
  const { text, cursor } = read(marked);
  expect(dropMention({ text, tags }, cursor)?.text).toBe(left);
});

test.each([
  ['Ana R. Parents (K+)!', [ana, group], ['Ana R.', 'Parents (K+)']],
  ['ana r. and xAna R.', [ana], []],
  ['Hi', [tag('')], []],
])('highlights in "%s"', (text, tags, highlighted) => {
  const runs = splitHighlightableTags(
    text,
    tags.map(({ content }) => content),
  );
  expect(runs.filter((run) => run.isHighlighted).map((run) => run.text)).toEqual(highlighted);
  expect(runs.map((run) => run.text).join('')).toBe(text);
});
