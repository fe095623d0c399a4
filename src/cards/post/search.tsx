import { StyleSheet, Text as Span } from 'react-native';
import { theme } from '@/design/theme';
import { useASelector } from '@/store/useASelector';

/** Marks the searched phrase wherever it occurs. Only its letters, digits and blanks count. */
export function parseStringToJSX(search: string, text: string) {
  const phrase = search.replace(/[^\w\s]/g, '');
  if (!phrase) return text;
  // Every second piece is an occurrence.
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

/** The text with what the member is searching for marked. */
export const useHighlight = (text: string) => parseStringToJSX(useSearch(), text);

const styles = StyleSheet.create({ mark: { backgroundColor: theme.colorStaticPeach } });
