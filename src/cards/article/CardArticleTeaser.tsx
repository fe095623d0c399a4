import { memo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import { Card } from '@/design/Card';
import { Icon } from '@/design/Icon';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useASelector } from '@/store/useASelector';
import { IconButton } from '../post/IconButton';
import { useArticle } from './ArticleHooks';

type Props = ViewProps & {
  article: SimplifiedArticle;
  onPress: (article: SimplifiedArticle) => void;
  onPressBookmark: (articleId: string, action: 'bookmark' | 'unbookmark') => void;
  cardSize?: 'small' | 'default';
  fullHeight?: boolean;
};

/** Pass the same actions at each render, or the card redraws. */
export const CardArticleTeaser = memo(function CardArticleTeaser({ article, cardSize, fullHeight, ...props }: Props) {
  const { onPress, onPressBookmark, style, ...rest } = props;
  const isSmall = cardSize === 'small';
  const { isBookmarked } = article;
  const save = () => onPressBookmark(article.id, isBookmarked ? 'unbookmark' : 'bookmark');
  const saveLabel = `${isBookmarked ? 'Un-Bookmark' : 'Bookmark'} this article`;
  return (
    <Touchable
      testID="post-card"
      {...rest}
      role="link"
      accessibilityHint="Opens an external link."
      accessibilityActions={[{ name: 'magicTap', label: saveLabel }]}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'magicTap' && save()}
      activeOpacity={0.7}
      onPress={() => onPress(article)}
      style={[fullHeight && styles.fullHeight, style]}
    >
      <Card cardBorderWidth="none" cardIsFullHeight={fullHeight}>
        <Picture image={article.image} isSmall={isSmall} />
        <View style={styles.content}>
          <Text size={isSmall ? 3 : 4} bold numberOfLines={2} style={styles.title}>
            {article.title}
          </Text>
          <IconButton icon={isBookmarked ? 'filled_bookmark' : 'bookmark'} label={saveLabel} onPress={save} />
        </View>
      </Card>
    </Touchable>
  );
}, isDeepEqual);

const Picture = ({ image, isSmall }: { image: string; isSmall: boolean }) => (
  <View style={[styles.picture, isSmall && styles.smallPicture, !image && styles.noPicture]}>
    {image ? (
      <MemoizedFastImage source={image} style={StyleSheet.absoluteFill} />
    ) : (
      <Icon icon_style="mirravel_logo_with_text" width={126} height={32} tint={theme.colorStaticWhite} />
    )}
    <View style={styles.wave}>
      {isSmall ? (
        <Icon icon_style="wave" width={516} height={24} tint={theme.colorStaticWhite} />
      ) : (
        <TableDivider divider="wave" tintColor="colorStaticWhite" />
      )}
    </View>
  </View>
);

type ByIdProps = Omit<Props, 'article'> & { articleId: string };

/** Loads the article by its id. */
export function CardArticleTeaserById({ articleId, ...props }: ByIdProps) {
  const { article, loading } = useArticle(articleId);
  const url = useASelector(({ appLifecycle }) => appLifecycle.baseUrl) ?? '';
  const placeholder = { id: articleId, title: loading ? '' : FAILED, image: '', slug: '', url, isBookmarked: false };
  return <CardArticleTeaser {...props} article={article ?? { ...placeholder, type: 'Article' }} />;
}
const FAILED = 'We’re having trouble loading this article right now.';

const styles = StyleSheet.create({
  fullHeight: { height: '100%' },
  picture: {
    height: theme.scale200,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: theme.sizeSpacer1,
    borderTopRightRadius: theme.sizeSpacer1,
    backgroundColor: theme.colorBackgroundPagePeachTint, // pale, since it shimmers through at the picture's corners
  },
  smallPicture: { height: 150 },
  noPicture: { backgroundColor: theme.colorForegroundDarkblue },
  wave: { position: 'absolute', left: 0, right: 0, bottom: -1, overflow: 'hidden' },
  content: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: theme.sizeSpacer3,
    minHeight: 50,
    paddingTop: theme.sizeSpacer2,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer4,
  },
  title: { flex: 1 },
});
