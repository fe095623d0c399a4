import { useEffect, useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { uniqueOnes } from '@/base/uniqueOnes';
import { SAVED_ARTICLES } from '@/data/article/articleDocuments';
import { cleanArticlesV2 } from '@/data/article/articleMapper';
import { SAVED_POSTS } from '@/data/post/postDocuments';
import { cleanSimplifiedPostsV2 } from '@/data/post/postMapper';
import { useFreshList } from '@/data/query/useFreshList';
import { listSource } from '@/data/query/usePagedList';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { useCatchSecondTap } from '@/platform/overlay';
import { useResourceBar } from '../parts/useResourceBar';

const savedPosts = listSource({
  name: 'SavedPosts',
  document: SAVED_POSTS,
  page: (data) => data.savedPosts,
  map: cleanSimplifiedPostsV2,
});

const savedArticles = listSource({
  name: 'SavedArticles',
  document: SAVED_ARTICLES,
  page: (data) => data.savedArticles,
  map: (items) => cleanArticlesV2(uniqueOnes(items.filter((item) => item !== null))), // the server may repeat one
});

const PAGE = { limit: 50 };

export function useSavedContent() {
  const { goBack } = useMergeNavigation();
  const { selected: first = 0 } = useParams<'SavedContentScreen'>();
  const [selected, setSelected] = useState(first);
  const posts = useFreshList(savedPosts, PAGE);
  const articles = useFreshList(savedArticles, PAGE);
  useCatchSecondTap(posts.rows.length + articles.rows.length); // it would take off the next one, which has moved up

  const { record } = useRecord();
  const tab = selected ? 'articles' : 'posts';
  useEffect(() => record({ event_type: MirravelEvents.SavedImpression, unit_variation: tab }), [record, tab]);
  return { selected, setSelected, posts, articles, scrolling: useResourceBar(`Saved ${tab}`, goBack) };
}
