import type { ReactionType } from '@/base/enums';
import type { EmojiName } from '@/design/Emoji';

export type ReactionEmoji = EmojiName;

/** The server's type and the screen readers' name for each emoji, in the order in which they are offered. */
const reactions: Record<ReactionEmoji, { type: ReactionType; name: string }> = {
  thumbs_up: { type: 'LIKE', name: 'Thumbs Up' },
  red_heart: { type: 'LOVE', name: 'Heart' },
  party_popper: { type: 'CELEBRATE', name: 'Party Popper' },
  smiling_face_with_hearts: { type: 'SUPPORT', name: 'Smiling face with hearts' },
  crying_face: { type: 'SAD', name: 'Crying Face' },
  hundred_points_symbol: { type: 'ONE_HUNDRED', name: 'Hundred Points Symbol' },
};

export const reactionEmojis = Object.keys(reactions) as ReactionEmoji[];

export const reactionTypeForEmoji = (emoji: ReactionEmoji) => reactions[emoji].type;
export const reactionFromEmoji = (emoji: ReactionEmoji) => reactions[emoji].name;
export const emojiForReaction = (type: ReactionType | null | undefined) =>
  reactionEmojis.find((emoji) => reactions[emoji].type === type);

/** The reactions below a card. */
export const footerEmojis: ReactionEmoji[] = ['red_heart', 'thumbs_up', 'hundred_points_symbol', 'crying_face'];
