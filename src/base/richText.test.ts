import { parseTags, type RichBodyTag } from './richText';

const tag = (content: string, id = content): RichBodyTag => ({ content, tagged_object: { id, type: 'USER' } });
const maya = tag('Maya');
const mayaR = tag('Maya R.');
const parents = tag('Parents (K+)');

test.each<[string, RichBodyTag[] | undefined, (string | RichBodyTag)[]]>([
  ['Hello Maya', undefined, ['Hello Maya']],
  ['Maya, hello', [maya], ['', maya, ', hello']],
  ['Hi maya r.', [mayaR], ['Hi ', mayaR, '']], // ignores case
  ['MayaParents (K+)', [maya, parents], ['', maya, '', parents, '']],
  ['In truth, Ruth', [tag('Ruth')], ['In truth, ', tag('Ruth'), '']],
  ['Hasta mañana, Ana', [tag('Ana')], ['Hasta mañana, ', tag('Ana'), '']],
  // The longest name wins, whatever the order of the tags.
  ['Maya R. and Maya', [maya, mayaR], ['', mayaR, ' and ', maya, '']],
  // A mention whose text was deleted must not take another one's place.
  ['Parents (K+) only', [maya, parents], ['', parents, ' only']],
  ['Maya and Maya', [maya], ['', maya, ' and ', 'Maya', '']],
])('"%s"', (text, tags, parts) =>
  expect(parseTags(text, tags)).toEqual(parts.map((part) => (typeof part === 'string' ? { content: part } : part))),
);

test('two members of one name keep their order', () => {
  const [first, second] = [tag('Ann B.', '1'), tag('Ann B.', '2')];
  expect(parseTags('Ann B., Ann B.', [first, second])).toEqual([
    { content: '' },
    first,
    { content: ', ' },
    second,
    { content: '' },
  ]);
});
