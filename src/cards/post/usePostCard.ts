import { useApolloClient } from '@apollo/client/react';
import type { AccessibilityActionEvent } from 'react-native';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useCommentHeader } from '../item/author';
import type { CardProps } from './cardText';
import { isPost } from '../item/contentItem';
import { useHasReaction } from '../item/heldRecord';
import { useIsModerator } from '../actions/moderation';
import { useOnReply } from '../actions/postActions';
import { footerEmojis, reactionFromEmoji } from '../reactions/reactionEmojis';
import { readGroup } from '../item/thread';
import { useOnLike } from '../reactions/useOnLike';
import { useOptionsSheet } from '../actions/useOptionsSheet';

export function usePostCard({ content, emojis = footerEmojis }: Pick<CardProps, 'content' | 'emojis'>) {
  const { cache } = useApolloClient();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const { onLike } = useOnLike(content);
  const { onReply, onCardPress } = useOnReply(content);
  const { reaction, reaction_rollup } = useHasReaction(content);
  const { created_by, loading } = useCommentHeader(content);
  const { hidden } = useIsModerator(content);
  const onPress = useOptionsSheet(content);

  const react = async () => {
    if (readGroup(cache, content)?.is_user_subscribed === false) return onPress();
    if (reaction) return onLike();
    if (emojis.length === 1) return onLike(emojis[0]);
    const choices = emojis.map((emoji) => makeMenuAction(reactionFromEmoji(emoji), emoji));
    const actions = [...choices, makeMenuAction('Cancel', undefined, false, true)];
    const emoji = await showSimpleActionSheet({ title: 'React to this post', actions });
    if (emoji) onLike(emoji);
  };

  const reactLabel = reaction ? `Remove React, button. Your current reaction is: ${reaction}` : 'React, button';
  const showOptions = { name: 'escape', label: 'Show Options' };
  return {
    id: content.id,
    created_by,
    loading,
    hidden,
    hasExpertEngagement: isPost(content) && content.has_expert_engagement && !created_by?.is_expert,
    reaction,
    reaction_rollup,
    onLike,
    onReply,
    onCardPress,
    onPress,
    accessibilityActions: hidden
      ? [showOptions]
      : [{ name: 'activate', label: 'Comment or view comments' }, { name: 'magicTap', label: reactLabel }, showOptions],
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
      if (actionName === 'activate') onCardPress?.();
      else if (actionName === 'magicTap') void react();
      else void onPress();
    },
  };
}
