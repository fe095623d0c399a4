import { StyleSheet, Text as Span } from 'react-native';
import { theme } from '@/design/theme';
import { useASelector } from '@/store/useASelector';

/** Highlights all occurrences of the search. Punctuation in it is ignored. */
export function parseStringToJSX(search: string, text: string) {
  const phrase = search.replace(/[^\w\s]/g, '');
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
