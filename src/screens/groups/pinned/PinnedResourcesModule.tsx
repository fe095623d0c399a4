import { StyleSheet, View } from 'react-native';
import { cleanArray } from '@/base/mapper';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { PostCard } from '@/cards/post/PostCard';
import { cleanArticleV2, type SimplifiedArticle } from '@/data/article/articleMapper';
import { GROUP_PINNED_ITEMS } from '@/data/group/groupDocuments';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import type { GroupPinnedItemsQuery } from '@/data/types';
import { CardStrip } from '@/design/CardStrip';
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
