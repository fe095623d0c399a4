import { Dimensions } from 'react-native';

/** With so few lines, a guess that is wrong by one line matters too much. */
const FEW_LINES = 5;

const ROOM_BESIDE_TEXT = 72; // in a card across the screen
const LETTER_WIDTH = 6.3;
const LETTERS_MISSING_AT_LINE_END = 3;

/** Guesses whether a text is longer than the lines it gets: measuring it would slow down scrolling. */
export function willBeCut(text: string, lines = Infinity, width = Dimensions.get('window').width - ROOM_BESIDE_TEXT) {
  if (lines <= FEW_LINES) return true;
  const letters = width / LETTER_WIDTH - LETTERS_MISSING_AT_LINE_END;
  const linesOf = (paragraph: string) => Math.max(1, Math.ceil(paragraph.length / letters));
  return text.split('\n').reduce((sum, paragraph) => sum + linesOf(paragraph), 0) > lines;
}
