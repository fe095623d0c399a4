import { createContext, useState, type ReactNode } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View, type LayoutRectangle } from 'react-native';
import { theme } from '@/design/theme';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useOverlay } from '@/platform/overlay';
import { Pressable } from '@/platform/Pressable';
import { EmojiBar } from './EmojiBar';
import type { ReactionEmoji } from './reactionEmojis';

type Question = {
  /** The position of the pressed button in the window. */
  layout: LayoutRectangle;
  emojis?: ReactionEmoji[];
  selected?: ReactionEmoji;
  /** Called without an emoji if the current reaction is chosen again, which removes it. */
  onEmojiPressed: (emoji?: ReactionEmoji) => void;
};

/** Opens a bar of emojis beside the pressed button. */
export const ReactionBarContext = createContext<(question: Question) => void>(() => {});

/** Holds the one bar of the app, above everything else. */
export function ReactionBarProvider({ children }: { children?: ReactNode }) {
  const [question, setQuestion] = useState<Question>();
  const [show, setShow] = useState(false);
  const isStill = useIsReducedMotionEnabled();
  const close = () => setShow(false);
  useOverlay(show, close);
  const ask = useState(() => (next: Question) => {
    setQuestion(next);
    setShow(true);
  })[0];
  return (
    <ReactionBarContext value={ask}>
      {children}
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        visible={show}
        aria-label="Reactions"
        animationType={isStill ? 'none' : 'fade'}
        onRequestClose={close}
      >
        <Pressable role="button" aria-label="Close reactions" onPress={close} style={StyleSheet.absoluteFill} />
        {question && <PlacedBar {...question} close={close} />}
      </Modal>
    </ReactionBarContext>
  );
}

const GAP = theme.sizeSpacer2;

/** Above the button, or below it near the top of the window. */
function PlacedBar({ layout, selected, onEmojiPressed, emojis, close }: Question & { close: () => void }) {
  const { height } = useWindowDimensions();
  const isBelow = layout.y < 100;
  const place = isBelow ? { top: layout.y + layout.height + GAP } : { bottom: height - layout.y + GAP };
  const choose = (emoji: ReactionEmoji) => {
    close();
    onEmojiPressed(emoji === selected ? undefined : emoji);
  };
  return (
    <View style={[styles.line, place]}>
      <View style={{ width: layout.x - GAP, flexShrink: 1 }} />
      <EmojiBar emojis={emojis} selected={selected} onPress={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: GAP, right: GAP, flexDirection: 'row', pointerEvents: 'box-none' },
});
