import { useApolloClient } from '@apollo/client/react';
import { Platform } from 'react-native';
import { useStore } from 'react-redux';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { isRouteBuilt } from '@/navigation/builtRoutes';
import { createDeepLink } from '@/navigation/deepLinks';
import { useMergeNavigation } from '@/navigation/hooks';
import { useNavigate } from '@/navigation/navigate';
import { share } from '@/platform/share';
import type { RootState } from '@/store/root';
import { isPost, isPrompt, type ContentItem } from '../item/contentItem';
import { kindOf } from '../item/contentKinds';
import { getAnalyticsIds, type Thread } from '../item/eventIds';
import { useIsModerator } from './moderation';
import { readThread } from '../item/thread';

// A hook leaves out what can't be done with the item: its button is then not drawn.

/** Opens the item; `onReply` goes straight to writing. */
export function useOnReply(item: ContentItem): { onReply?: () => void; onCardPress?: () => void } {
  const navigate = useNavigate();
  const { hidden } = useIsModerator(item);
  const { screen } = kindOf(item);
  if (!screen || hidden || !isRouteBuilt(screen.route)) return {};
  const open = (focusComment: boolean) => () => navigate(screen.route, screen.params(item, focusComment));
  return { onReply: open(true), onCardPress: open(false) };
}

export function useOnEdit(item: ContentItem): { onEdit?: () => void } {
  const { navigate: open } = useMergeNavigation();
  return isRouteBuilt('EditAPostScreen') ? { onEdit: () => open('EditAPostScreen', { post: item }) } : {};
}

export function useOnReport(item: ContentItem): { onReport?: () => void } {
  const { cache } = useApolloClient();
  const { record } = useRecord();
  const { navigate: open } = useMergeNavigation();
  if (!isRouteBuilt('ReportScreen')) return {};
  const onReport = () => {
    record({ event_type: MirravelEvents.Report, ...getAnalyticsIds(readThread(cache, item)) });
    open('ReportScreen', { id: item.id, type: kindOf(item).flaggable });
  };
  return { onReport };
}

const INVITATION =
  'Check out this conversation in the Joriva app, a community app for parents and caregivers of children with learning, attention and behavior challenges.';

/** What the shared item is about: the post's group or the tip's title. */
function titleOf([item, parent = item]: Thread) {
  if (isPost(parent)) return parent.group.name;
  return isPrompt(parent) ? parent.title : '';
}

export function useOnShare(item: ContentItem) {
  const { cache } = useApolloClient();
  const store = useStore<RootState>();
  const { record } = useRecord();
  const onShare = () => {
    const { baseUrl } = store.getState().appLifecycle;
    if (!baseUrl) return;
    const thread = readThread(cache, item);
    const ids = getAnalyticsIds(thread);
    record({ event_type: MirravelEvents.Share, ...ids, button_name: 'share', unit_name: 'post_menu' });
    const url = createDeepLink(baseUrl, kindOf(item).link(item.id));
    // Android takes no link beside the text.
    const message = Platform.OS === 'android' ? `${INVITATION} ${url}` : INVITATION;
    share({ title: titleOf(thread), message, url }).catch(() => {}); // dismissed, or nothing to share with
  };
  return { onShare };
}
