import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BHQuestionKey, type BHTipKey } from '@/base/enums';
import { BHAverageSummaryTitle } from '@/screens/exercises/parts/averageSummary';
import { BHAffirmationScreen } from '@/screens/exercises/parts/BHAffirmationScreen';
import { BHAverageSummary } from '@/screens/exercises/parts/BHAverageSummary';
import { BHModuleCard } from '@/screens/exercises/parts/BHModuleCard';
import { BHOutburstLanding } from '@/screens/exercises/parts/BHOutburstLanding';
import { BHProgressTracker, BHProgressTrackerABCs } from '@/screens/exercises/parts/BHProgressTracker';
import { BHReferenceModal } from '@/screens/exercises/parts/BHReferenceModal';
import { BHReminderButton } from '@/screens/exercises/parts/BHReminderButton';
import { BHTimePicker } from '@/screens/exercises/parts/BHTimePicker';
import { BodyF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { BHLogNavbarComponent } from '@/headers/BHLogNavbar';
import { BHProgressScale } from '@/screens/exercises/calming/BHProgressScale';
import { shiftMethod } from '@/screens/exercises/calming/method';
import { BHCalmingHistory } from '@/screens/exercises/calming/ReactionHistory';
import { BHTipCarousel } from '@/screens/exercises/landing/FeedCards';
import { FeedSection } from '@/screens/exercises/landing/FeedSection';
import { BHOutburstHistory } from '@/screens/exercises/outbursts/OutburstHistory';
import { MethodText } from '@/screens/exercises/shared/MethodText';
import { BHReminderModal } from '@/screens/exercises/reminder/ReminderModal';
import { BHBehaviorNoticed } from '@/screens/exercises/tracker/BHBehaviorNoticed';
import { BHBTHistory } from '@/screens/exercises/tracker/BehaviorTrackerHistory';
import { BHEmojiBar } from '@/screens/exercises/tracker/BHEmojiBar';
import { BHEmojiCard } from '@/screens/exercises/tracker/BHEmojiCard';
import { BHPopUp } from '@/shell/tabs/BHPopUp';
import { Scroll, type Row } from './storyInfo';

const press = () => {};

const Spaced = (props: ViewProps) => <View {...props} style={styles.spaced} />;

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

const BHProgressTrackerStories = () => (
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

function BHReferenceModalStory() {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <View>
      <BodyF3 bold underline role="link" onPress={() => setIsVisible(!isVisible)}>
        Here is some clickable text
      </BodyF3>
      <BHReferenceModal isVisible={isVisible} setIsVisible={setIsVisible}>
        <MethodText {...shiftMethod.steps[0]!} />
      </BHReferenceModal>
    </View>
  );
}

const reaction = {
  CD_DATE_OF_REACTION: '02/05/2023',
  CD_TIME_OF_REACTION: '8:00pm',
  CD_INTENSITY_BEFORE_SHIFT: '1',
  CD_INTENSITY_END_SHIFT: '4',
  CD_GOING_ON_IN_BODY: 'CD_BLOOD_PRESSURE|CD_TENSE|CD_BREATHING',
};

const emojis = [
  'HAD_MELTDOWN',
  'HOME',
  'MORNING',
  'PET',
  'OTHER_CAREGIVER',
  'AFTERNOON',
  'PET',
  'OTHER_CAREGIVER',
  'AFTERNOON',
];

const places = [
  { text: 'Loud noises/ activity', emoji: 'emoji1f4e2' },
  { text: 'Extra- curricular activity', emoji: 'emoji26bd' },
  { text: 'Playground', emoji: 'emoji1f6dd' },
];

const scales = [
  { startValue: 2, endValue: 5, rightLabel: 'mild', leftLabel: 'intense' },
  { startValue: 4, endValue: 3, rightLabel: 'mild', leftLabel: 'intense' },
  { startValue: 5, endValue: 1 },
  { startValue: 2, endValue: 2 },
  { startValue: 1, endValue: 3 },
];

const savedTips: [id: number, tip_key: BHTipKey][] = [
  [19, 'BUILD_MUSCLE_MEMORY'],
  [2, 'MO_AVOID_STAND_OFFS'],
  [12, 'DO_NOT_FAN_FLAMES'],
  [6, 'MO_BE_READY_TO_TAG_TEAM'],
  [3, 'MO_AVOID_STAND_OFFS'],
];

/** Stories for the suite "Components". */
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
  BHCalmingHistory: {
    component: () => (
      <Scroll>
        <BHCalmingHistory
          expand
          responses={{
            ...reaction,
            CD_GOING_ON_IN_YOUR_HEAD: 'CD_TIRED_OF_THIS|CD_TERRIBLE_PARENT|CD_CHILD_AWFUL',
            CD_WHAT_CALMING_ACTIVITY: 'CD_ISOMETRIC_EXERCISE|CD_MEDITATION|This one is freeform!',
          }}
        />
        <BHCalmingHistory
          responses={{
            ...reaction,
            CD_GOING_ON_IN_YOUR_HEAD: 'CD_NOT_SURE',
            CD_WHAT_CALMING_ACTIVITY: 'CD_ISOMETRIC_EXERCISE',
          }}
        />
      </Scroll>
    ),
    predicates: ['This one is freeform!', 'testId:png-caret_up', 'testId:png-caret_down', 'testId:png-right_chevron'],
  },
  BHOutburstHistory: {
    component: () => (
      <Scroll>
        <BHOutburstHistory
          expand
          responses={{
            MO_DATE_OF_OUTBURST: '02/05/2023',
            MO_TIME_OF_OUTBURST: '8:00pm',
            MO_INTENSITY_OF_OUTBURST: '4',
            MO_HOW_DID_YOU_FEEL: '3',
            MO_WHICH_STEPS_WORKED_WELL: 'PROJECT_CALM|ENCOURAGE_WITH_PRAISE',
          }}
        />
        <BHOutburstHistory
          responses={{
            MO_DATE_OF_OUTBURST: '12/05/2022',
            MO_INTENSITY_OF_OUTBURST: '2',
            MO_HOW_DID_YOU_FEEL: '4',
            MO_WHICH_STEPS_WORKED_WELL: 'PROJECT_CALM|ASK_FOR_SPACE|ENCOURAGE_WITH_PRAISE',
            MO_YOUR_NOTES: 'I have notes! These notes are longer than one line I believe!',
          }}
        />
      </Scroll>
    ),
    predicates: ['5. Encourage with praise', 'testId:png-caret_up', 'testId:png-caret_down'],
  },
  BHBTHistory: {
    component: () => (
      <Scroll>
        <BHBTHistory
          responses={{
            WHAT_WAS_THE_BEHAVIOR: 'HAD_MELTDOWN',
            BT_DATE: '10/22/2022',
            BT_TIME: '10:22',
            WHERE_WHERE_YOU: 'PLAYGROUND',
            WHEN_BEHAVIOR: 'EVENING',
            WHO_WAS_THERE: 'FRIEND',
            WHAT_WAS_HAPPENING: 'CROWDS',
          }}
          response_timestamp="10/22/2022"
        />
        <BHBTHistory
          responses={{
            WHAT_WAS_THE_BEHAVIOR: 'HAD_MELTDOWN',
            BT_DATE: '',
            BT_TIME: '',
            WHERE_WHERE_YOU: 'PLAYDATE_PARTY',
            WHEN_BEHAVIOR: 'AFTERNOON',
            WHO_WAS_THERE: 'BABYSITTER',
            WHAT_WAS_HAPPENING: 'NEW_LOCATION',
          }}
          response_timestamp="06/20/2023"
        />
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
        {[9, 6, 5, 4, 3, 2, 1].map((count) => (
          <Spaced key={count}>
            <BHEmojiBar emojis={emojis.slice(0, count)} />
          </Spaced>
        ))}
      </Scroll>
    ),
  },
  BHEmojiCard: {
    component: () =>
      [styles.cards, styles.narrowCards].map((style, row) => (
        <View key={row} style={style}>
          {places.map((place, index) => (
            <BHEmojiCard key={place.text} {...place} isSelected={index === row + 1} onPress={press} />
          ))}
        </View>
      )),
  },
  BHExercisesPopUp: {
    component: () => <BHPopUp isVisible setIsVisible={press} />,
    store: true,
    graphql: true,
    siteSection: true,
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
  BHProgressScale: {
    component: () =>
      scales.map((scale, index) => (
        <Spaced key={index}>
          <BHProgressScale {...scale} />
        </Spaced>
      )),
    predicates: ['testId:png-right_chevron', 'testId:png-left_chevron'],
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
  BHTipCarousel: {
    component: () => (
      <FeedSection isWide>
        <BHTipCarousel tips={savedTips.map(([id, tip_key]) => ({ id, tip_key, saved: true }))} onPress={press} />
      </FeedSection>
    ),
    store: true,
    graphql: true,
    siteSection: true,
    predicates: ['testId:png-saw', 'testId:png-filled_bookmark'],
  },
} satisfies Record<string, Row>;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', paddingTop: 26, paddingHorizontal: 26 },
  narrowCards: { flexDirection: 'row', paddingTop: 26, paddingHorizontal: 50 },
  spaced: { margin: theme.sizeSpacer4 },
  pickers: { gap: 240, paddingTop: theme.sizeSpacer4 },
});
