import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import { useStatusForMod } from '@/cards/actions/moderation';
import { LATEST_FROM_YOUR_GROUPS } from '@/data/group/groupDocuments';

const PRELOAD_DELAY_MS = 3000; // lets the home feed load first

let isPreloaded = false;

/** Loads the Community tab's first query ahead, once in each run. */
export function usePreloadCommunity(loading: boolean) {
  const client = useApolloClient();
  const status = useStatusForMod();
  const hasExercises = useGate(StatsigGates.BehavioralHealth); // the exercises replace that tab
  useEffect(() => {
    if (loading || hasExercises || isPreloaded) return;
    const preload = async () => {
      await client.query({ query: LATEST_FROM_YOUR_GROUPS, variables: { status } });
      isPreloaded = true;
    };
    const timer = setTimeout(() => void preload().catch(() => {}), PRELOAD_DELAY_MS); // if it fails, the tab loads it
    return () => clearTimeout(timer);
  }, [client, status, hasExercises, loading]);
}
