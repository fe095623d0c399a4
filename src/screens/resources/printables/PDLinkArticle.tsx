import { StyleSheet } from 'react-native';
import { IconButton } from '@/cards/post/IconButton';
import type { ResourceLink } from '@/data/resource/resourceMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useArticleBookmark } from '@/feed/useArticleBookmark';
import { useOpenPage } from '../parts/useOpenPage';

function usePDLinkArticle({ article, url }: ResourceLink) {
  const openPage = useOpenPage();
  const { bookmarkOrUnbookmarkArticle } = useArticleBookmark();
  const bookmarked = !!article?.isBookmarked;
  return {
    bookmarked,
    onBookmark: article && (() => bookmarkOrUnbookmarkArticle(article.id, bookmarked ? 'unbookmark' : 'bookmark')),
    onPressItem: () => openPage(article?.url || url),
  };
}

/** A download, or a related article, which can be saved. */
export function PDLinkArticle(link: ResourceLink) {
  const { bookmarked, onBookmark, onPressItem } = usePDLinkArticle(link);
  const saveLabel = `${bookmarked ? 'Un-Bookmark' : 'Bookmark'} this article`;
  return (
    <Touchable
      role="link"
      accessibilityHint="Opens an external link."
      accessibilityActions={onBookmark && [{ name: 'magicTap', label: saveLabel }]}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'magicTap' && void onBookmark?.()}
      onPress={onPressItem}
      style={styles.row}
    >
      <Text size={5} bold style={styles.title}>
        {link.link_text || link.article?.title}
      </Text>
      {onBookmark && (
        <IconButton icon={bookmarked ? 'filled_bookmark' : 'bookmark'} label={saveLabel} onPress={onBookmark} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer4,
    paddingVertical: theme.sizeSpacer4,
    borderBottomWidth: 1,
    borderBottomColor: theme.colorStaticOchreTint,
  },
  title: { flex: 1 },
});
