import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BHLikertMini } from '@/screens/exercises/parts/BHLikertMini';
import { BHLikertSelector } from '@/screens/exercises/parts/BHLikertSelector';
import { BHMethodGraphic } from '@/screens/exercises/parts/BHMethodGraphic';
import { BHMultiChoice } from '@/screens/exercises/parts/BHMultiChoice';
import { BHProgressBar } from '@/screens/exercises/parts/BHProgressBar';
import { BHTipPostCard } from '@/screens/exercises/parts/BHTipPostCard';
import { BHToolTip } from '@/screens/exercises/parts/BHToolTip';
import { BHWavyNavigator } from '@/screens/exercises/parts/BHWavyNavigator';
import { BHBody, BHBullet, BHHeader, BHLink, BHMethodStep } from '@/screens/exercises/parts/textParts';
import { theme, type ColorToken } from '@/design/theme';
import { showAlert } from '@/platform/alert';
import { BHInterventionStep } from '@/screens/exercises/shared/methodScreens';
import { BHBehaviorTrackSummary } from '@/screens/exercises/tracker/BHBehaviorTrackSummary';
import { site } from '@/services/settings';
import { Scroll, storiesIn } from '../storyInfo';
import { pressed } from './links';

const nothing = () => {};

const Page = ({ children }: { children: ReactNode }) => (
  <Scroll>
    <View style={styles.page}>{children}</View>
  </Scroll>
);

/** Draws the component once for each set of props, across the page. */
const each =
  <Props extends object>(Component: ComponentType<Props>, sets: Props[]) =>
  () => (
    <Page>
      {sets.map((props, index) => (
        <Component key={index} {...props} />
      ))}
    </Page>
  );

const steps: [text: string, color: ColorToken][] = [
  ['Project calm', 'colorStaticScarletTint'],
  ['Ask for some space', 'colorStaticScarletLite'],
  ['Use ready-to-talk clues', 'colorStaticPeach'],
  ['Start the conversation', 'colorStaticOchre'],
  ['Encourage with praise', 'colorStaticOchreTint'],
];

const scale = { leftText: 'mild', rightText: 'intense', onChange: nothing };

const question = {
  answers: [
    { text: '👍  Pretty good', value: 'SOMEONE_ELSE' },
    { text: '👎  Not good', value: 'AGGRESSION' },
    { text: '🚫️  I didn’t do this step', value: 'ALONE' },
  ],
  onPress: nothing,
};

const advice =
  'When neither of you will give way, say that you need a minute, and leave the room. Without somebody to fight, most anger runs out. Come back when you both can speak in your everyday voices.';

const tip = { tipId: 1, isSaved: false, onPressBookmark: () => showAlert('hello') };

export const exercises = storiesIn('Primitives', {
  BHBehaviorTrackSummary: {
    component: each(BHBehaviorTrackSummary, [
      {
        title: 'Most common behavioral challenges:',
        text: [
          { emoji: 'emoji1f92c', value: 'Had an angry outburst', count: 12 },
          { emoji: 'emoji1f307', value: 'Refused to do something', count: 4 },
          { emoji: 'emoji1f62c', value: 'Was anxious', count: 6 },
        ],
      },
      {
        title: 'Most common locations:',
        text: [
          { emoji: 'emoji1f3e1', value: 'Home', count: 3 },
          { emoji: 'emoji1f3eb', value: 'School', count: 4 },
        ],
      },
      { title: 'Challenging behavior:', text: [{ emoji: 'emoji1f62d', value: 'Had a meltdown' }] },
      { title: 'Where:', text: [{ emoji: 'emoji26bd', value: 'Extracurricular activity' }] },
    ]),
  },
  BHInterventionStep: {
    component: () =>
      steps.map(([text, stepBackgroundColor]) => (
        <BHInterventionStep
          key={text}
          text={text}
          initial={text[0]!}
          stepBackgroundColor={stepBackgroundColor}
          onPress={pressed(`Press ${text}.`)}
        />
      )),
    predicates: ['testId:png-arrow_right'],
  },
  BHLikertMini: {
    component: () => (
      <View style={styles.scales}>
        {[1, 2, 3, 4, 5].map((selection) => (
          <BHLikertMini key={selection} selection={selection} totalWidth={142} includeCircles />
        ))}
        {[3.8, 1.5].map((selection) => (
          <BHLikertMini key={selection} selection={selection} totalWidth={160} includeCircles={false} />
        ))}
      </View>
    ),
  },
  BHLikertSelector: {
    component: () => (
      <Page>
        {[0, 1, 2, 3].map((selected) => (
          <BHLikertSelector key={selected} {...scale} selected={selected} />
        ))}
        <View style={styles.narrow}>
          <BHLikertSelector {...scale} selected={4} />
          <BHLikertSelector {...scale} selected={5} />
        </View>
      </Page>
    ),
  },
  BHMethodBulletStep: {
    component: () => (
      <Page>
        <BHMethodStep>
          <BHHeader>How?</BHHeader>
          <BHBullet>Say what you see: “You wanted to stay.”</BHBullet>
          <BHBullet>Sit down, so that you look up at your child.</BHBullet>
          <BHBullet>Offer time instead of answers: “I’m here when you’re ready.”</BHBullet>
        </BHMethodStep>
        <BHMethodStep>
          <BHHeader>How?</BHHeader>
          <BHBody>Once it’s quiet, ask one thing:</BHBody>
          <BHBullet>“What was the hardest part?”</BHBullet>
          <BHBullet>“What could we try next time?”</BHBullet>
        </BHMethodStep>
      </Page>
    ),
    predicates: ['testId:png-check'],
  },
  BHMethodGraphic: {
    component: () => <BHMethodGraphic image="outburst_crying_girl" methodBackgroundColor="colorStaticCreamLite" />,
  },
  BHMethodStep: {
    component: () => (
      <Page>
        <BHMethodStep>
          <BHHeader>Why?</BHHeader>
          <BHBody>
            A child who is screaming can’t listen. Your voice — low, slow, and kind — is what is heard first. Words come
            later.
          </BHBody>
        </BHMethodStep>
        <BHMethodStep>
          <BHHeader>Link in middle of text</BHHeader>
          <BHBody>
            On a quiet day, practice <BHLink link={site}>strategies to help with self-regulation</BHLink>. They are
            easier to find in a storm when they’re an old habit.
          </BHBody>
        </BHMethodStep>
      </Page>
    ),
  },
  BHMultiChoice: {
    component: () => (
      <Page>
        <View style={styles.questions}>
          <BHMultiChoice {...question} header="Step 1" questionText="Project calm" />
          <BHMultiChoice
            {...question}
            header="Step 2"
            questionText="Ask for some space"
            selectedQuestionValue="AGGRESSION"
          />
        </View>
      </Page>
    ),
  },
  BHProgressBar: {
    component: each(BHProgressBar, [
      { numSteps: 3, currentStep: 2, headerText: 'Outburst log' },
      { numSteps: 10, currentStep: 9, headerText: 'Outburst log' },
      { numSteps: 100, currentStep: 10, headerText: 'Long survey' },
      { percentage: 20 },
    ]),
  },
  BHTipPostCard: {
    component: () => (
      <Scroll>
        <View style={styles.tips}>
          <BHTipPostCard {...tip} header="Avoid stand-offs" body={advice} color={theme.colorBackgroundLowScarletLite} />
          <BHTipPostCard
            {...tip}
            header="This is a significantly longer tip title"
            body={`${advice} <link>Click here</link> for additional resources!`}
            link={site}
            color={theme.colorBackgroundLowOchre}
          />
        </View>
      </Scroll>
    ),
    predicates: ['testId:png-saw', 'testId:png-bookmark'],
  },
  BHToolTip: {
    component: () => (
      <Scroll>
        <View style={[styles.above, styles.middle]}>
          <BHToolTip tipText="A small tip" />
        </View>
        <View style={[styles.above, styles.right]}>
          <BHToolTip tipText="This is how long it took today. Below is what it takes most days. A long one is no step back. Look at the whole month before you judge." />
        </View>
        <View style={styles.left}>
          <BHToolTip tipText="Each number is the average of all that you’ve logged. An arrow that points down says that things went better than they did before." />
        </View>
      </Scroll>
    ),
    predicates: ['testId:png-question_mark_outline'],
  },
  BHWavyNavigator: {
    component: each(BHWavyNavigator, [
      { subHeader: 'Next step:', children: 'Ask for some space', onPress: pressed('Pressed next') },
      { children: 'Tips for next time', onPress: pressed('Pressed next') },
      { children: 'What is causing your child’s behavior?', onPress: pressed('Pressed next') },
    ]),
    predicates: ['testId:png-arrow_right'],
  },
});

const styles = StyleSheet.create({
  page: { gap: theme.sizeSpacer5, paddingVertical: theme.sizeSpacer5 },
  scales: { gap: 24, padding: 12 },
  narrow: { width: '80%', gap: theme.sizeSpacer5 },
  questions: { gap: theme.sizeSpacer5, marginHorizontal: 32 },
  tips: { gap: 40, marginHorizontal: 20, marginVertical: 40 },
  above: { justifyContent: 'flex-end' },
  middle: { height: 120, alignItems: 'center' },
  right: { height: 220, alignItems: 'flex-end', paddingRight: 42 },
  left: { height: 720, justifyContent: 'center', alignItems: 'flex-start', paddingLeft: 35 },
});
