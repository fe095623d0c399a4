import { StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { PostCard } from '@/cards/post/PostCard';
import { CardStrip } from '@/design/CardStrip';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useSharedFeedHooks } from '@/feed/useSharedFeedHooks';
import type { PinnedItem } from './usePinnedResources';

export function PinnedResourcesModule({ items }: { items: PinnedItem[] }) {
  if (!items.length) return null;
  return (
    <View style={styles.module}>
      <Text role="heading" size={4} bold style={styles.title}>
        Featured
      </Text>
      <PinnedResourcesComponent items={items} />
    </View>
  );
}

export function PinnedResourcesComponent({ items }: { items: PinnedItem[] }) {
  const { onPressArticle, bookmarkOrUnbookmarkArticle } = useSharedFeedHooks();
  return (
    <CardStrip
      data={items}
      keyExtractor={({ id }) => id}
      draw={(item) =>
        item.type === 'post' ? (
          <PostCard
            content={item}
            canLike
            canReply
            withPostType
            fullHeight
            isIntroductionCarousel
            truncateBodyAfterLines={4}
          />
        ) : (
          <CardArticleTeaser
            article={item}
            cardSize="small"
            fullHeight
            onPress={onPressArticle}
            onPressBookmark={bookmarkOrUnbookmarkArticle}
          />
        )
      }
      width={({ type }) => (type === 'post' ? (HEIGHT * 157) / 120 : HEIGHT)}
      height={HEIGHT + theme.sizeSpacer1}
    />
  );
}

const HEIGHT = 244;

const styles = StyleSheet.create({
  module: { marginBottom: theme.sizeSpacer4 },
  title: { marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer3 },
});
