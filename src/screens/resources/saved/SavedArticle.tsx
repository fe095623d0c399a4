import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTestableNow } from '@/base/testableClock';
import { timeDiff } from '@/base/time';
import { IconButton } from '@/cards/post/IconButton';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useArticleBookmark } from '@/feed/useArticleBookmark';
import { useOpenPage } from '../parts/useOpenPage';

function useArticleItem({ id, url, bookmarkedAt }: SimplifiedArticle) {
  const openPage = useOpenPage();
  const { bookmarkOrUnbookmarkArticle } = useArticleBookmark();
  const { now } = useTestableNow();
  return {
    onBookmark: () => void bookmarkOrUnbookmarkArticle(id, 'unbookmark'),
    onPressArticle: () => openPage(url),
    savedAt: bookmarkedAt && timeDiff(bookmarkedAt, now),
  };
}

export const SavedArticle = memo(function SavedArticle(article: SimplifiedArticle) {
  const { onBookmark, onPressArticle, savedAt } = useArticleItem(article);
  const { title, image, isBookmarked } = article;
  return (
    <Opener hasButtons onPress={onPressArticle} style={styles.row}>
      <View style={styles.words}>
        <Opener accessibilityHint="Opens an external link." onPress={onPressArticle}>
          <Text size={3} bold>
            {title}
          </Text>
        </Opener>
        <View style={styles.saved}>
          <IconButton
            icon={isBookmarked ? 'filled_bookmark' : 'bookmark'}
            label="Un-Bookmark this article"
            onPress={onBookmark}
          />
          {savedAt && (
            <Text size={1} style={styles.age}>
              {savedAt}
            </Text>
          )}
        </View>
      </View>
      {image ? <MemoizedFastImage source={image} style={styles.picture} /> : null}
    </Opener>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.sizeSpacer4,
    marginHorizontal: theme.sizeSpacer4,
    paddingVertical: theme.sizeSpacer4,
    borderBottomWidth: 1,
    borderBottomColor: theme.colorStaticGrey3,
  },
  words: { flex: 1, justifyContent: 'space-between', gap: theme.sizeSpacer3 },
  saved: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2 },
  age: { color: theme.colorForegroundSlate },
  picture: { alignSelf: 'flex-start', width: '38%', aspectRatio: 1.325, borderRadius: 4 },
});
