import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import { useStatusForMod } from '@/cards/actions/moderation';
import { LATEST_FROM_YOUR_GROUPS } from '@/data/group/groupDocuments';

const DELAY = 3000; // ms: the home feed comes first

let isPreloaded = false;

/** Loads what the Community tab opens with, once in each run, after the home feed. */
export function usePreloadCommunity(loading: boolean) {
  const client = useApolloClient();
  const status = useStatusForMod();
  const hasExercises = useGate(StatsigGates.BehavioralHealth); // they take that tab's place
  useEffect(() => {
    if (loading || hasExercises || isPreloaded) return;
    const preload = async () => {
      await client.query({ query: LATEST_FROM_YOUR_GROUPS, variables: { status } });
      isPreloaded = true;
    };
    const timer = setTimeout(() => void preload().catch(() => {}), DELAY); // the tab then loads it itself
    return () => clearTimeout(timer);
  }, [client, status, hasExercises, loading]);
}
