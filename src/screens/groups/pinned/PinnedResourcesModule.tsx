import { FlatList, StyleSheet, View } from 'react-native';
import { cleanArray } from '@/base/mapper';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { PostCard } from '@/cards/post/PostCard';
import { cleanArticleV2, type SimplifiedArticle } from '@/data/article/articleMapper';
import { GROUP_PINNED_ITEMS } from '@/data/group/groupDocuments';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import type { GroupPinnedItemsQuery } from '@/data/types';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useSharedFeedHooks } from '@/feed/useSharedFeedHooks';

type PinnedItem = SimplifiedPost | SimplifiedArticle;

const mapItems = ({ data }: { data?: GroupPinnedItemsQuery }) =>
  cleanArray(
    (item) => (item?.__typename === 'Post' ? cleanSimplifiedPostV2(item) : cleanArticleV2(item)),
    data?.group?.pinned_items,
  );

/** Posts and articles that the group's hosts have pinned. */
export function PinnedResourcesModule({ groupId }: { groupId: string }) {
  const options = { name: 'GROUP_PINNED_ITEMS', variables: { id: groupId } };
  const { mappedData: items } = useMappedQueryArrayV2(mapItems, GROUP_PINNED_ITEMS, options);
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
    <FlatList
      horizontal
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) =>
        item.type === 'post' ? (
          <View style={styles.post}>
            <PostCard
              content={item}
              canLike
              canReply
              withPostType
              fullHeight
              isIntroductionCarousel
              truncateBodyAfterLines={4}
            />
          </View>
        ) : (
          <View style={styles.article}>
            <CardArticleTeaser
              article={item}
              cardSize="small"
              fullHeight
              onPress={onPressArticle}
              onPressBookmark={bookmarkOrUnbookmarkArticle}
            />
          </View>
        )
      }
      initialNumToRender={2}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

const HEIGHT = 244;

const styles = StyleSheet.create({
  module: { marginBottom: theme.sizeSpacer4 },
  title: { marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer3 },
  strip: { height: 250 },
  cards: { gap: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4 },
  post: { height: HEIGHT, aspectRatio: 157 / 120 },
  article: { height: HEIGHT, aspectRatio: 1 },
});
