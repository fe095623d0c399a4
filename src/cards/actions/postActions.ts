import { useApolloClient } from '@apollo/client/react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { isRouteBuilt } from '@/navigation/builtRoutes';
import { useMergeNavigation } from '@/navigation/hooks';
import { useNavigate } from '@/navigation/navigate';
import { isPost, isPrompt, type ContentItem } from '../item/contentItem';
import { kindOf } from '../item/contentKinds';
import { getAnalyticsIds, type Thread } from '../item/eventIds';
import { useIsModerator } from './moderation';
import { readThread } from '../item/thread';
import { useShareLink } from './useShareLink';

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
  const shareLink = useShareLink();
  const onShare = () => {
    const thread = readThread(cache, item);
    shareLink(
      kindOf(item).link(item.id),
      { title: titleOf(thread), invitation: INVITATION },
      { ...getAnalyticsIds(thread), unit_name: 'post_menu' },
    );
  };
  return { onShare };
}
