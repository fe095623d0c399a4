import { useEffect, useState } from 'react';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { SEARCH_LANDING_QUERY } from '@/data/search/searchDocuments';
import { mapAllPills, mapTopicPills } from '@/data/topic/topicPills';

const MAX_RETRIES = 4;

/** All topics, and the guides that have no topic. An empty answer is asked for again, after 1 s, 2 s and so on. */
export function useAllTopics(includeLTDs = true) {
  const options = { name: 'OnboardingTopics', isQuiet: true };
  const result = useMappedQueryArrayV2(includeLTDs ? mapAllPills : mapTopicPills, SEARCH_LANDING_QUERY, options);
  const { mappedData: pills, loading, refetch } = result;
  const [retries, setRetries] = useState(0);
  const isEmpty = !loading && !pills.length;
  const isRetrying = isEmpty && retries < MAX_RETRIES;
  useEffect(() => {
    if (!isRetrying) return;
    const retry = () => {
      setRetries(retries + 1);
      refetch().catch(() => {}); // the empty list starts the next try
    };
    const timer = setTimeout(retry, (retries + 1) * 1000);
    return () => clearTimeout(timer);
  }, [isRetrying, retries, refetch]);

  return { pills, loading: !pills.length && (loading || isRetrying), refetch };
}
