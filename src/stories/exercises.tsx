import { StyleSheet, View } from 'react-native';
import { BHLandingCard } from '@/cards/exercise/BHLandingCard';
import { BHLikertMini } from '@/cards/exercise/BHLikertMini';
import { BHLikertSelector } from '@/cards/exercise/BHLikertSelector';
import { BHMethodGraphic } from '@/cards/exercise/BHMethodGraphic';
import { BHMultiChoice } from '@/cards/exercise/BHMultiChoice';
import { BHOutburstLanding } from '@/cards/exercise/BHOutburstLanding';
import { BHProgressBar } from '@/cards/exercise/BHProgressBar';
import { BHWavyNavigator } from '@/cards/exercise/BHWavyNavigator';
import { theme } from '@/design/theme';
import { BHReminderModal } from '@/screens/exercises/reminder/ReminderModal';
import { Spaced, StepStory } from './exerciseWidgets';
import { storiesOf } from './registry';
import { Scroll } from './storyInfo';

const press = () => {};
const likert = { leftText: 'great', rightText: 'not my best moment', onChange: press };

storiesOf('BehavioralHealth')
  .add('BHLandingCard', () => (
    <View style={styles.cards}>
      <BHLandingCard
        cardBackgroundColor="colorBackgroundHighOchre"
        borderColor="colorForegroundOchreShade"
        title="The P.A.U.S.E. method"
        body="Learn the 5 steps for managing your child’s outbursts."
        duration="10 min"
      />
      <BHLandingCard
        cardBackgroundColor="colorBackgroundHighScarletLite"
        borderColor="colorForegroundScarletTint"
        title="Outburst log"
        body="Capture key details with a few clicks."
        duration="3 min"
      />
    </View>
  ))
  .add('BHLandings', () => (
    <Scroll>
      {(['stay_calm_main', 'challenging_behavior_main'] as const).map((image) => (
        <BHOutburstLanding key={image} image={image} tag="GET INSIGHTS" title="How to stay calm" />
      ))}
    </Scroll>
  ))
  .add('BHWavyNavigator', () => (
    <View style={styles.cards}>
      <BHWavyNavigator onPress={press}>See your insights</BHWavyNavigator>
      <BHWavyNavigator subHeader="Next step:" loading onPress={press}>
        Hone in on your body
      </BHWavyNavigator>
    </View>
  ))
  .add('BHLikert', () => (
    <View style={styles.cards}>
      <BHLikertSelector {...likert} />
      <BHLikertSelector {...likert} selected={3} />
      {[1, 3, 3.8, 5, 0].map((selection) => (
        <BHLikertMini key={selection} selection={selection} totalWidth={142} includeCircles />
      ))}
    </View>
  ))
  .add('BHProgressBar', () => (
    <View style={styles.cards}>
      <BHProgressBar headerText="Outburst log" numSteps={3} currentStep={2} />
      <BHProgressBar percentage={20} />
    </View>
  ))
  .add('BHMultiChoice', () => (
    <Spaced>
      <BHMultiChoice
        header="Step 1"
        questionText="What happened just before the behavior?"
        answers={[
          { value: 'a', text: 'My child was asked to do something' },
          { value: 'b', text: 'My child was told to wait, or could not have something that another child had' },
        ]}
        selectedQuestionValue="a"
        onPress={press}
      />
    </Spaced>
  ))
  .add('BHMethod', () => (
    <Scroll>
      <BHMethodGraphic image="calm_down_shift_stop_and_look" methodBackgroundColor="colorStaticScarletTint" />
      <StepStory />
    </Scroll>
  ))
  .add('BHReminderModalNew', () => <BHReminderModal surveyKey="CALM_DOWN" />);

const styles = StyleSheet.create({
  cards: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: theme.sizeSpacer4 },
});
