import { useApolloClient } from '@apollo/client/react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useMergeNavigation } from '@/navigation/hooks';
import { useNavigate } from '@/navigation/navigate';
import { isPost, isPrompt, type ContentItem } from '../item/contentItem';
import { kindOf } from '../item/contentKinds';
import { getAnalyticsIds, type Thread } from '../item/eventIds';
import { useIsModerator } from './moderation';
import { readThread } from '../item/thread';
import { useShareLink } from './useShareLink';

/** Opens the item, unless it is hidden; `onReply` goes straight to writing. */
export function useOnReply(item: ContentItem): { onReply?: () => void; onCardPress?: () => void } {
  const navigate = useNavigate();
  const { hidden } = useIsModerator(item);
  if (hidden) return {};
  const { screen } = kindOf(item);
  const open = (focusComment: boolean) => () => navigate(screen.route, screen.params(item, focusComment));
  return { onReply: open(true), onCardPress: open(false) };
}

export function useOnEdit(item: ContentItem) {
  const { navigate: open } = useMergeNavigation();
  return { onEdit: () => open('EditAPostScreen', { post: item }) };
}

export function useOnReport(item: ContentItem) {
  const { cache } = useApolloClient();
  const { record } = useRecord();
  const { navigate: open } = useMergeNavigation();
  const onReport = () => {
    record({ event_type: MirravelEvents.Report, ...getAnalyticsIds(readThread(cache, item)) });
    open('ReportScreen', { id: item.id, type: kindOf(item).flaggable });
  };
  return { onReport };
}

const INVITATION =
  'Check out this conversation in the Joriva app, a community app for parents and caregivers of children with learning, attention and behavior challenges.';

/** The name that the shared text gives: the post's group or the tip's title. */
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
