import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import { useASelector } from '@/store/useASelector';

/** What the experiment service measures by. */
export const StatsigEvents = {
  AddEmotion: 'add-emotion',
  Comment: 'create-comment',
  JoinGroup: 'join-group',
  Post: 'create-post',
  Reaction: 'create-reaction',
  ViewPost: 'view-post',
  ViewResource: 'resource-viewed',
  ViewGroup: 'view-group',
  ViewArticle: 'view-article',
  ViewedNotificationsCenter: 'viewed-notifications-center',
  CtaTurnOnNotifications: 'cta-turn-on-notifications',
  EnabledNotifications: 'enabled_notification',
  StartPost: 'start-post',
  ArticleUsefulness: 'article-usefulness-response',
  CompleteCoreActions: 'complete-core-actions',
} as const;
type StatsigEvent = (typeof StatsigEvents)[keyof typeof StatsigEvents];

type Metadata = Record<string, string | undefined>;
export type LogEvent = (name: StatsigEvent, value?: string, metadata?: Metadata) => void;

/** Logs an event with the name of this screen; dropped while the client isn't running. */
export function useLogEvent(): LogEvent {
  const send = useAnalyticsAction('statsigEvent');
  const screenName = useRoute().name;
  return useCallback(
    (event_name, value, metadata) => send({ event_name, value, metadata: { ...metadata, screenName } }),
    [send, screenName],
  );
}

/** Logs an event once for each opening of the screen, as soon as the client runs. */
export function useStatsigLogEffect(name: StatsigEvent, value?: string, metadata?: Metadata) {
  const isReady = useASelector((state) => Boolean(state.appLifecycle.isStatsigInited));
  const logEvent = useLogEvent();
  const isLogged = useRef(false);
  useEffect(() => {
    if (!isReady || isLogged.current) return;
    isLogged.current = true;
    logEvent(name, value, metadata);
  });
}
