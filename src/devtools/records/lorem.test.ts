/*
 * Pins the exact output of the text and colour generators for given seeds, so that a change to the
 * hash, the generator or the word list shows up here.
 */
import { loremColorum, loremIpsum } from './lorem';

// A count of 1 spends the first draw on the sentence length, so its words start one later than
// those of 0.3: "Culpa in", not "Dolor culpa in".
test.each([
  ['abc', 0, '.'],
  ['abc', 0.2, 'Dolor culpa.'],
  ['abc', 0.3, 'Dolor culpa in.'],
  ['abc', 1, 'Culpa in eiusmod ullamco.'],
  ['abc', 2, 'Culpa in eiusmod ullamco. Minim velit velit sint.'],
  ['', 1, 'In anim veniam nisi consectetur ut laboris culpa velit pariatur proident.'],
])('text of "%s", %d sentences', (seed, count, text) => expect(loremIpsum(seed, count)).toBe(text));

// The masks work on the same base colour: 0x08 | 0xc0 is 0xc8, and 0xdb & 0x7f is 0x5b.
test('colours, also light and dark ones', () =>
  expect([loremColorum('abc'), loremColorum('abc', 0xc0c0c0), loremColorum('abc', 0, 0x7f7f7f)]).toEqual([
    '#08dbb2',
    '#c8dbf2',
    '#085b32',
  ]));
