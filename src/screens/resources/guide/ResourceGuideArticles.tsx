/*
 * Shows a guide's articles as small cards in a row that scrolls sideways, under a heading. It
 * keeps no state: presses and bookmarks go to the handlers shared with the feed, which receive
 * them straight from the cards.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import { sideBySide } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useSharedFeedHooks } from '@/feed/useSharedFeedHooks';

/**
 * memo compares the array by identity, so a caller that builds a new array causes a new render
 * even if the articles in it are the same.
 */
export const ResourceGuideArticles = memo(function ResourceGuideArticles(props: { articles: SimplifiedArticle[] }) {
  const { onPressArticle, bookmarkOrUnbookmarkArticle } = useSharedFeedHooks();
  return (
    <View style={styles.section}>
      <Text role="heading" size={5} bold style={styles.heading}>
        Dive deeper:
      </Text>
      <ScrollView {...sideBySide} contentContainerStyle={styles.row}>
        {props.articles.map((article) => (
          <CardArticleTeaser
            key={article.id}
            article={article}
            cardSize="small"
            fullHeight
            onPress={onPressArticle}
            onPressBookmark={bookmarkOrUnbookmarkArticle}
            style={styles.card}
          />
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * The heading and the row have their own side padding instead of the section. The row's padding
 * lies inside the scrolled content, so the cards can slide to the very edge of the screen.
 */
const styles = StyleSheet.create({
  section: { gap: theme.sizeSpacer4, paddingTop: theme.sizeSpacer6 },
  heading: { paddingHorizontal: theme.sizeSpacer4 },
  row: {
    height: 228, // without it, phones make the cards as high as the whole page, with their titles out of reach
    gap: theme.sizeSpacer3,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer2,
  },
  card: { width: 240 },
});
