import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BHQuestionKey } from '@/base/enums';
import { BHAverageSummaryTitle } from '@/cards/exercise/averageSummary';
import { BHAffirmationScreen } from '@/cards/exercise/BHAffirmationScreen';
import { BHAverageSummary } from '@/cards/exercise/BHAverageSummary';
import { BHModuleCard } from '@/cards/exercise/BHModuleCard';
import { BHOutburstLanding } from '@/cards/exercise/BHOutburstLanding';
import { BHProgressTracker, BHProgressTrackerABCs } from '@/cards/exercise/BHProgressTracker';
import { BHReferenceModal } from '@/cards/exercise/BHReferenceModal';
import { BHReminderButton } from '@/cards/exercise/BHReminderButton';
import { BHTimePicker } from '@/cards/exercise/BHTimePicker';
import { BHBody, BHBullet, BHHeader, BHLink, BHMethodStep } from '@/cards/exercise/methodText';
import { BodyF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { BHLogNavbarComponent } from '@/headers/BHLogNavbar';
import { BHCalmingHistory } from '@/screens/exercises/calming/ReactionHistory';
import { BHOutburstHistory } from '@/screens/exercises/outbursts/OutburstHistory';
import { BHReminderModal } from '@/screens/exercises/reminder/ReminderModal';
import { BHBehaviorNoticed } from '@/screens/exercises/tracker/BHBehaviorNoticed';
import { BHBTHistory } from '@/screens/exercises/tracker/BehaviorTrackerHistory';
import { BHEmojiBar } from '@/screens/exercises/tracker/BHEmojiBar';
import { BHEmojiCard } from '@/screens/exercises/tracker/BHEmojiCard';
import { Scroll, type Row } from './storyInfo';

const press = () => {};

export const Spaced = (props: ViewProps) => <View {...props} style={styles.spaced} />;

const averages = [
  { title: 'CalmBeforeShift', value: 3.8, percentChange: -1.9294 },
  { title: 'CalmBeforeShift', value: 3.8, percentChange: 3.4 },
  { title: 'CalmBeforeShift', value: 3.8, percentChange: 0 },
  { title: 'CalmAfterShift', value: 3.8, percentChange: 0 },
  { title: 'OutburstIntensity', value: 3.8, percentChange: -13.9294 },
  { title: 'OutburstLength', value: 2.4, percentChange: 22.4929 },
  { title: 'HowYouFelt', value: 3.1, percentChange: 0 },
] as const;

const module = {
  tagText: 'Build skills',
  title: 'How to manage outbursts',
  image: 'managing_outbursts_thumb',
  buttonText: 'Log an outburst',
  onPress: press,
  onButtonPress: press,
};

const reminderTime = new Date(2024, 0, 23, 9, 41, 12);

export const BHProgressTrackerStories = () => (
  <Scroll>
    <Spaced>
      <BHProgressTracker
        title="Your child’s average outburst"
        description="The lower the number, the better it’s going!"
        tooltip="Each number is the average since you began to log. The arrows show what has changed since your last log."
        ctaText="See more"
        onPress={press}
        sections={[
          { bhkey: BHQuestionKey.MO_INTENSITY_OF_OUTBURST, aggregate: 3.5, percentage_change: 10 },
          { bhkey: BHQuestionKey.MO_HOW_DID_YOU_FEEL, aggregate: 2.5, percentage_change: -10 },
        ]}
      />
    </Spaced>
    <Spaced>
      <BHProgressTracker
        title="Most common challenges:"
        ctaText="See more"
        onPress={press}
        emojiSections={[
          { emoji: 'emoji1f92c', text: 'Had an angry outburst' },
          { emoji: 'emoji1f3e1', text: 'Home' },
          { emoji: 'emoji1f303', text: 'Night' },
          { emoji: 'emoji1f46f', text: 'Co-parent or caregiver' },
          { emoji: 'emoji270f', text: 'Homework' },
        ]}
      />
    </Spaced>
    <Spaced>
      <BHProgressTrackerABCs
        date="Jul 21"
        antecedent="My child was asked to do something"
        antecedentSummary="Being asked to stop a game is hard when nothing tells that the end is near."
        consequence="My child got out of a task, or put it off."
        consequenceSummary="The behavior worked, so it’s likely to come back."
        onPress={press}
      />
    </Spaced>
  </Scroll>
);

export function BHReferenceModalStory() {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <View>
      <BodyF3 bold underline role="link" onPress={() => setIsVisible(!isVisible)}>
        Here is some clickable text
      </BodyF3>
      <BHReferenceModal isVisible={isVisible} setIsVisible={setIsVisible}>
        <StepStory />
      </BHReferenceModal>
    </View>
  );
}

export const StepStory = () => (
  <BHMethodStep>
    <BHHeader>Stop and look around</BHHeader>
    <BHBody>
      When your child screams, your brain sounds an alarm. <BHLink link="/community-app/home">Read more</BHLink>
    </BHBody>
    <BHBullet>Stop what you’re doing. Nothing has to be solved in the next ten seconds.</BHBullet>
    <BHBullet iconColor={theme.colorBackgroundHighDarkblue}>Look at something neutral, like a plant.</BHBullet>
  </BHMethodStep>
);

const reaction = {
  CD_DATE_OF_REACTION: '3/5/2024',
  CD_TIME_OF_REACTION: '8:00pm',
  CD_INTENSITY_BEFORE_SHIFT: '4',
  CD_INTENSITY_END_SHIFT: '1',
  CD_GOING_ON_IN_BODY: 'CD_TENSE|Cold hands',
  CD_WHAT_CALMING_ACTIVITY: 'CD_SKIPPED',
};

const outburst = {
  MO_DATE_OF_OUTBURST: '3/5/2024',
  MO_TIME_OF_OUTBURST: '8:00pm',
  MO_INTENSITY_OF_OUTBURST: '4',
  MO_HOW_DID_YOU_FEEL: '2',
  MO_WHICH_STEPS_WORKED_WELL: 'ENCOURAGE_WITH_PRAISE|PROJECT_CALM',
  MO_YOUR_NOTES: 'Shoes again.',
};

const behavior = {
  BT_DATE: '10/22/2022',
  BT_TIME: '10:22',
  WHAT_WAS_THE_BEHAVIOR: 'HAD_MELTDOWN',
  WHERE_WHERE_YOU: 'PLAYGROUND',
  WHEN_BEHAVIOR: 'EVENING',
  WHO_WAS_THERE: 'FRIEND|PET',
  WHAT_WAS_HAPPENING: 'CROWDS',
};
const emojis = ['HAD_MELTDOWN', 'HOME', 'MORNING', 'PET', 'FRIEND', 'CROWDS', 'STORE', 'TOLD_NO', 'HOMEWORK'];

/** Rows of the suite "Components". */
export const exerciseWidgets = {
  BHAffirmation: {
    component: () => (
      <BHAffirmationScreen
        header="You did it!"
        text="Each time you log, you're building skills that can help you help your child."
        image="affirmation_logging"
        pageScreenName="behavior_tracker"
        surveyId="BEHAVIOR_TRACKER"
      />
    ),
    siteSection: true,
    store: true,
  },
  BHHistory: {
    component: () => (
      <Scroll>
        <BHCalmingHistory expand responses={reaction} />
        <BHCalmingHistory responses={{ ...reaction, CD_INTENSITY_END_SHIFT: '5', CD_TIME_OF_REACTION: '' }} />
        <BHOutburstHistory expand responses={outburst} />
        <BHOutburstHistory responses={{ ...outburst, MO_WHICH_STEPS_WORKED_WELL: '', MO_YOUR_NOTES: '' }} />
      </Scroll>
    ),
    predicates: ['Cold hands', '5. Encourage with praise', 'testId:png-caret_up', 'testId:png-right_chevron'],
  },
  BHBTHistory: {
    component: () => (
      <Scroll>
        <BHBTHistory responses={behavior} response_timestamp="10/22/2022" />
        <BHBTHistory responses={{ ...behavior, BT_DATE: '', BT_TIME: '' }} response_timestamp="06/20/2023" />
      </Scroll>
    ),
  },
  BHBehaviorNoticed: {
    component: () => (
      <Scroll>
        {[true, false].map((expand) => (
          <Spaced key={`${expand}`}>
            <BHBehaviorNoticed
              expand={expand}
              text="He threw his shoes at the wall. It was late, and we had to leave. I asked him twice to put them on. Then I did it for him."
            />
          </Spaced>
        ))}
      </Scroll>
    ),
    predicates: ['testId:png-caret_up', 'testId:png-caret_down'],
  },
  BHEmojiBar: {
    component: () => (
      <Scroll>
        {[9, 6, 5, 1].map((count) => (
          <BHEmojiBar key={count} emojis={emojis.slice(0, count)} />
        ))}
      </Scroll>
    ),
  },
  BHEmojiCard: {
    component: () => (
      <View style={styles.cards}>
        <BHEmojiCard text="Loud noises/ activity" emoji="emoji1f4e2" isSelected={false} onPress={press} />
        <BHEmojiCard text="Extra- curricular activity" emoji="emoji26bd" isSelected onPress={press} />
        <BHEmojiCard text="Playground" emoji="emoji1f6dd" isSelected={false} onPress={press} />
      </View>
    ),
  },
  BHAverageSummary: {
    component: () => (
      <Scroll>
        {averages.map(({ title, ...average }, index) => (
          <Spaced key={index}>
            <BHAverageSummary title={BHAverageSummaryTitle[title]} summaryType="average" {...average} />
          </Spaced>
        ))}
      </Scroll>
    ),
    predicates: ['testID:png-trending_down', 'testID:png-trending_up'],
  },
  BHLogNavbar: {
    component: () =>
      [false, true].map((isButtonDisabled) => (
        <BHLogNavbarComponent
          key={`${isButtonDisabled}`}
          titleText="How to manage outbursts"
          buttonText="Next"
          onPress={press}
          isButtonDisabled={isButtonDisabled}
        />
      )),
    predicates: ['testId:png-back_arrow'],
  },
  BHModuleCard: {
    component: () => (
      <>
        <Spaced>
          <BHModuleCard {...module} lastUsedDate={new Date(1690319652253)} />
        </Spaced>
        <Spaced>
          <BHModuleCard {...module} />
        </Spaced>
      </>
    ),
    predicates: ['testid:png-managing_outbursts_thumb'],
  },
  BHOutburstLanding: {
    component: () => (
      <BHOutburstLanding
        tag="BUILD SKILLS"
        title="How to manage outbursts"
        description="Learn how to respond to your child in ways that can improve how you manage outbursts."
        numberOfUsers={5432}
        type="outbursts"
      />
    ),
  },
  BHProgressTracker: {
    component: BHProgressTrackerStories,
    predicates: [
      'testId:png-question_mark_outline',
      'testId:png-arrow_right',
      'testID:png-trending_down',
      'testID:png-trending_up',
    ],
  },
  BHReferenceModal: { component: BHReferenceModalStory, predicates: ['testId:png-check', 'testId:png-close'] },
  BHReminderButton: {
    component: () => (
      <>
        <Spaced>
          <BHReminderButton onPress={press} />
        </Spaced>
        <Spaced>
          <BHReminderButton onPress={press} dayOfWeek={[1, 2, 3, 4, 5, 6, 7]} time={reminderTime} />
        </Spaced>
      </>
    ),
    predicates: ['testId:png-edit', 'testId:png-bell_no_fill'],
  },
  BHReminderModal: {
    component: () => (
      <BHReminderModal
        surveyKey="MANAGING_OUTBURSTS"
        initialTime={reminderTime.getTime()}
        initialDayOfWeek={[1, 3, 5, 7]}
        arrivedFromLog={false}
      />
    ),
    store: true,
    graphql: true,
    siteSection: true,
    testableNow: true,
  },
  BHTimePicker: {
    component: () => {
      const picker = {
        testDate: true,
        selectedDate: new Date('2023-02-25T15:49:21.808-00:00'),
        handleSelectDate: press,
        setIsShowingTimePicker: press,
      };
      return (
        <View style={styles.pickers}>
          <BHTimePicker {...picker} isShowingTimePicker isTimeOnly />
          <BHTimePicker {...picker} isShowingTimePicker={false} isTimeOnly={false} />
        </View>
      );
    },
    predicates: ['testId:png-bh_clock'],
  },
} satisfies Record<string, Row>;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', paddingHorizontal: 26 },
  spaced: { margin: theme.sizeSpacer4 },
  pickers: { gap: 240 },
});
