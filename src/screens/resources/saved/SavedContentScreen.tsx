import { StyleSheet, View } from 'react-native';
import { PostCard } from '@/cards/post/PostCard';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { theme } from '@/design/theme';
import { PagedList } from '@/feed/PagedList';
import { SavedArticle } from './SavedArticle';
import { useSavedContent } from './SavedContentHooks';
import { SavedContentTabBar } from './SavedContentTabBar';

export function SavedContentScreen() {
  const { selected, setSelected, posts, articles, scrolling } = useSavedContent();
  const refresh = () => {
    void posts.refresh();
    void articles.refresh();
  };
  const header = (
    <SavedContentTabBar
      selected={selected}
      onToggle={setSelected}
      postCount={posts.data && posts.rows.length}
      articleCount={articles.data && articles.rows.length}
    />
  );
  const look = { ...scrolling, header, style: styles.list, contentContainerStyle: styles.content };
  return selected ? (
    <PagedList {...look} list={{ ...articles, refresh }} draw={drawArticle} />
  ) : (
    <PagedList {...look} list={{ ...posts, refresh }} draw={drawPost} />
  );
}

const drawArticle = (article: SimplifiedArticle) => <SavedArticle {...article} />;
const drawPost = (post: SimplifiedPost) => (
  <View style={styles.card}>
    <PostCard content={post} canReply={!!post.group?.is_user_subscribed} dynamicHeight />
  </View>
);

const styles = StyleSheet.create({
  list: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer6 },
  card: { paddingTop: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4 },
});
