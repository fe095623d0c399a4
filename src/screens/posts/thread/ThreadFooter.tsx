import type { ContentItem } from '@/cards/item/contentItem';
import { useHasReaction } from '@/cards/item/heldRecord';
import { CardFooter } from '@/cards/post/CardParts';
import { ReactionFooter } from '@/cards/reactions/ReactionFooter';
import { useOnLike } from '@/cards/reactions/useOnLike';

type Props = {
  item: Exclude<ContentItem, { type: 'poll' }>;
  isIntroPost?: boolean;
  /** Focuses the comment box. */
  onReply?: () => void;
};

/** The reactions to the post, tip or comment at the top. */
export function ThreadFooter({ item, ...props }: Props) {
  const { reaction, reaction_rollup } = useHasReaction(item);
  const { onLike } = useOnLike(item);
  return (
    <CardFooter>
      <ReactionFooter
        {...props}
        isFullPost
        numComments={item.numComments}
        reaction={reaction}
        reactionRollup={reaction_rollup}
        onEmojiPressed={onLike}
      />
    </CardFooter>
  );
}
