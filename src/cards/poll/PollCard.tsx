/*
 * Draws a poll's choices as radio buttons with a Submit button below, in one of two frames: the
 * ochre card of a feed or the white panel of the poll's own screen. It keeps no state, as the
 * chosen position, the busy flag and the handlers arrive through the props. A tap on a choice
 * reports its index, the card is drawn again with the new `selected`, and Submit then sends that
 * one.
 */
import { StyleSheet, View } from 'react-native';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import { Button } from '@/design/Button';
import { Radio } from '@/design/Radio';
import { Text } from '@/design/Text';
import { theme, type ColorToken } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { Voting } from './PollCardHooks';
import { OchreCard, WhitePanel } from './PollFrame';

type Props = Voting & { poll: AssessmentPoll };

/** A poll in a feed, before the user has voted. */
export const PollCard = ({ onPress, ...props }: Props) => (
  <OchreCard poll={props.poll} onPress={onPress}>
    <PollCardComponent {...props} pollBackgroundColor="colorForegroundOchreTint" />
  </OchreCard>
);

/** The same on the poll's own screen. */
export const PollCardWhite = (props: Omit<Props, 'onPress'>) => (
  <WhitePanel poll={props.poll}>
    <PollCardComponent {...props} pollBackgroundColor="colorStaticWhite" />
  </WhitePanel>
);

/**
 * Opening the poll is the frame's business, so the choices don't receive `onPress`.
 */
type ChoicesProps = Omit<Props, 'onPress'> & { pollBackgroundColor: ColorToken };

/**
 * While `selected` is -1, no radio is marked and Submit is disabled, so a vote can't go out
 * without a choice; position 0 already counts as one. The choices are locked while a vote is being
 * sent, so the marked answer stays the one that was submitted.
 */
const PollCardComponent = ({ poll, selected, loading, onSelect, onSubmit, pollBackgroundColor }: ChoicesProps) => (
  <View>
    <View role="radiogroup" aria-label={poll.question.prompt}>
      {poll.question.choices.map(({ body }, index) => (
        <Touchable
          key={index}
          role="radio"
          aria-label={body}
          aria-checked={index === selected}
          disabled={loading}
          onPress={() => onSelect(index)}
          style={styles.choice}
        >
          <Radio selected={index === selected} />
          <Text size={2} bold style={styles.text}>
            {body}
          </Text>
        </Touchable>
      ))}
    </View>
    <Button
      buttonText="Submit"
      buttonType="Shadow"
      buttonSize="Small"
      buttonBackgroundColor={pollBackgroundColor}
      buttonDisabled={selected < 0}
      loading={loading}
      onPress={onSubmit}
      style={styles.submit}
    />
  </View>
);

/**
 * `flex: 1` gives the text the width left beside the radio, so a long answer wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3, minHeight: 44, paddingVertical: 6 },
  text: { flex: 1, color: theme.colorForegroundDarkblue },
  submit: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer3 },
});
