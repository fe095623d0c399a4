import { StyleSheet, Text as Span } from 'react-native';
import { cleanSearch } from '@/base/text';
import { theme } from '@/design/theme';
import { useASelector } from '@/store/useASelector';

/** Highlights all occurrences of the search. Punctuation around its words is ignored. */
export function parseStringToJSX(search: string, text: string) {
  const phrase = cleanSearch(search).replace(/['’]/g, "['’]"); // phones write either
  if (!phrase.trim()) return text;
  // `split` with a group puts the occurrences at the odd positions.
  return text.split(new RegExp(`(${phrase})`, 'i')).map((piece, index) =>
    index % 2 ? (
      <Span key={index} style={styles.mark}>
        {piece}
      </Span>
    ) : (
      piece
    ),
  );
}

export const useSearch = () => useASelector(({ appLifecycle }) => appLifecycle.search);

/** The text with the current search highlighted. */
export const useHighlight = (text: string) => parseStringToJSX(useSearch(), text);

const styles = StyleSheet.create({
  mark: { color: theme.colorForegroundDarkblue, backgroundColor: theme.colorStaticPeach }, // grey letters are too pale on it
});
