/*
 * Shows how a poll stands: for each choice its text, a bar for its share, recent voters and its
 * votes, with the total at the end. Two wrappers put this into the card of a feed or the panel of
 * the poll's own screen, and pass a `cardType` that picks colours and boldness. The figures come
 * from the poll passed in, while the voters are known only by id and get their pictures through
 * `AvatarGroup`.
 */
import { StyleSheet, View } from 'react-native';
import type { AssessmentPoll, PollChoice } from '@/data/poll/pollMapper';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { AvatarGroup } from '../member/AvatarGroup';
import { OchreCard, WhitePanel } from './PollFrame';

/** A poll in a feed, once the user has voted. */
export const PollResult = ({ onPress, ...poll }: AssessmentPoll & { onPress?: () => void }) => (
  <OchreCard poll={poll} onPress={onPress}>
    <PollResultComponent {...poll} cardType="card" />
  </OchreCard>
);

/** The same on the poll's own screen. */
export const PollResultWhite = (poll: AssessmentPoll) => (
  <WhitePanel poll={poll}>
    <PollResultComponent {...poll} cardType="screen" />
  </WhitePanel>
);

/**
 * Zero takes the plural: '0 votes', '1 vote', '2 votes'.
 */
const formatVotes = (votes: number) => `${votes} ${votes === 1 ? 'vote' : 'votes'}`;

type CardType = 'card' | 'screen';
type Props = Pick<AssessmentPoll, 'question' | 'totalVotes'> & { cardType: CardType };

/**
 * A share is a percentage: 3 of 12 votes give 3 * 100 / 12 = 25. With no votes at all, `&&` yields
 * the total itself, 0, which avoids 0 / 0 and a width of 'NaN%'.
 */
const PollResultComponent = ({ question, totalVotes, cardType }: Props) => (
  <View style={styles.results}>
    {question.choices.map((choice, index) => (
      <Outcome key={index} {...choice} share={totalVotes && (choice.votes * 100) / totalVotes} cardType={cardType} />
    ))}
    <Text size={2}>{formatVotes(totalVotes)}</Text>
  </View>
);

type OutcomeProps = PollChoice & { share: number; cardType: CardType };

/**
 * The avatars are mere decoration here: hidden from screen readers, out of the tab order and
 * without touches of their own. `numMembers` is 0 so that the group adds no number: with 3
 * avatars, 0 - 3 is not above 0. The votes stand beside them instead.
 */
const Outcome = ({ body, votes, selected, recentVoters, share, cardType }: OutcomeProps) => (
  <View>
    <View style={styles.row}>
      {selected && (
        <View accessible role="img" aria-label="Your vote">
          <Icon icon_style="check" width={20} height={20} tint={theme.colorForegroundDarkblue} />
        </View>
      )}
      <Text size={2} bold={selected || cardType === 'screen'} style={styles.text}>
        {body}
      </Text>
    </View>
    <View style={styles.bar}>
      <View style={[styles.track, looks[cardType].track]} />
      <View testID="share" style={[styles.share, { width: `${share}%` }]} />
    </View>
    <View style={styles.row}>
      {recentVoters.length > 0 && (
        <View aria-hidden style={styles.voters}>
          <AvatarGroup
            disabled
            tabIndex={-1}
            avatars={recentVoters.map((userId) => ({ userId }))}
            numMembers={0}
            borderColor={looks[cardType].avatar}
          />
        </View>
      )}
      <Text size={2}>{formatVotes(votes)}</Text>
    </View>
  </View>
);

/**
 * The avatars' borders take the colour of the surface behind them, the ochre tint in the card and
 * white on the screen. `as const` keeps these names literal, as a `ColorToken` requires.
 */
const looks = {
  card: { track: { backgroundColor: theme.colorBackgroundLiteCreamLite }, avatar: 'colorForegroundOchreTint' },
  screen: { track: { backgroundColor: theme.colorForegroundOchreTint }, avatar: 'colorStaticWhite' },
} as const;

/**
 * The track fills the bar at half opacity, and the share is drawn after it and so lies on top.
 */
const styles = StyleSheet.create({
  results: { gap: theme.sizeSpacer4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  bar: { height: theme.sizeSpacer4, marginVertical: theme.sizeSpacer2, borderRadius: 2, overflow: 'hidden' },
  track: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  share: { height: '100%', backgroundColor: theme.colorForegroundOchre },
  voters: { pointerEvents: 'none' },
});
