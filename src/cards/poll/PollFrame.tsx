/*
 * Provides the surroundings of a poll for whatever is put inside, be it the choices before a vote
 * or the results after it. In a feed that is a card with the question in a coloured band, a wave
 * below it and a footer for reactions and comments. On the poll's own screen it is a plain panel
 * without a footer, which can be placed separately. In the card, a press on the question, on the
 * rest of the card or on reply leads to the same `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import { Card } from '@/design/Card';
import { Opener } from '@/design/Opener';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useHasReaction } from '../item/heldRecord';
import { CardFooter } from '../post/CardParts';
import { PostFooter } from '../reactions/PostFooter';
import { useOnLike } from '../reactions/useOnLike';

type FrameProps = {
  poll: AssessmentPoll;
  /** Opens the poll. */
  onPress?: () => void;
  children: ReactNode;
};

/** The ochre card around a poll in a feed. */
export const OchreCard = ({ poll, onPress, children }: FrameProps) => (
  <Opener hasButtons onPress={onPress}>
    <Card cardBorderColor="colorBackgroundHighOchre" style={styles.card}>
      <View style={styles.band}>
        <Opener onPress={onPress}>
          <Title {...poll} />
        </Opener>
      </View>
      <TableDivider divider="wave" waveBackgroundColor="colorForegroundOchre" tintColor="colorForegroundOchreTint" />
      <View style={styles.ochre}>{children}</View>
      <PollFooter poll={poll} onReply={onPress} />
    </Card>
  </Opener>
);

/** The top of a poll's own screen. */
export const WhitePanel = ({ poll, children }: Omit<FrameProps, 'onPress'>) => (
  <View style={styles.panel}>
    <Title {...poll} />
    {children}
  </View>
);

/**
 * Takes the whole poll because both frames spread it, but needs just the question.
 */
const Title = ({ question }: AssessmentPoll) => (
  <Text role="heading" size={5} bold>
    {question.prompt}
  </Text>
);

/** `onReply` opens the comments. */
export function PollFooter({ poll, onReply }: { poll: AssessmentPoll; onReply?: () => void }) {
  const { onLike } = useOnLike(poll);
  // Reads the cached record first and falls back on `poll` for what is undefined there. A null in
  // the record means no reaction and is not replaced by the one in `poll`, so a reaction that was
  // taken back doesn't reappear.
  const { reaction, reaction_rollup } = useHasReaction(poll);
  return (
    <View style={styles.footer}>
      <CardFooter>
        <PostFooter reaction={reaction} reactionRollup={reaction_rollup} onLike={onLike} onReply={onReply} />
      </CardFooter>
    </View>
  );
}

/**
 * The band and the ochre area fill the card's full width, so `overflow: 'hidden'` on the card is
 * what clips them to its outline.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  band: {
    padding: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer2,
    backgroundColor: theme.colorForegroundOchre,
  },
  ochre: {
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer4,
    backgroundColor: theme.colorForegroundOchreTint,
  },
  footer: { paddingTop: theme.sizeSpacer3 },
  panel: {
    gap: theme.sizeSpacer4,
    padding: theme.sizeSpacer5,
    borderBottomWidth: 1,
    borderBottomColor: theme.colorForegroundGrey3,
    backgroundColor: theme.colorStaticWhite,
  },
});
