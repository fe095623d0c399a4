import { View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { TBHHomeFeedItem } from '@/data/tip/tipMapper';
import { useUser } from '@/data/user/currentUser';
import { Button } from '@/design/Button';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { useToast } from '@/design/ToastProvider';
import { useMergeNavigation } from '@/navigation/hooks';
import { useCatchSecondTap } from '@/platform/overlay';
import { site } from '@/services/settings';
import { usePersistedAction } from '@/store/persisted/persisted';
import { useASelector } from '@/store/useASelector';
import { BHModuleCard } from '../parts/BHModuleCard';
import { BHTipCard } from '../parts/BHTipCard';
import { tipMapper } from '../parts/tipCardMapper';
import { isModule, moduleSectionMap, useBHOFeedback, useModuleData } from '../parts/useModuleData';
import { BHTipCarousel, GroupCardComponent, HabitBuilderComponent } from './FeedCards';
import { FeedSection, Notice } from './FeedSection';

type Item<Type extends TBHHomeFeedItem['type']> = Extract<TBHHomeFeedItem, { type: Type }>;
type ModulesItem = Item<'WELCOME' | 'WELCOME_BACK' | 'MORE_THINGS_TO_TRY'>;

function useModuleTexts(type: ModulesItem['type']) {
  const { user } = useUser();
  if (type !== 'WELCOME_BACK') return moduleSectionMap[type];
  return {
    title: `Welcome back, ${user?.first_name ?? ''}`,
    subtitle: 'Your exercises',
    body: 'Continue building skills and logging behaviors to help your child have fewer outbursts over time.',
  };
}

export function HomeFeedModules({ modules: sent, type }: ModulesItem) {
  const texts = useModuleTexts(type);
  const shown = sent.filter(({ moduleKey }) => isModule(moduleKey));
  return (
    shown.length > 0 && (
      <FeedSection {...texts}>
        {shown.map((module) => (
          <Module key={module.moduleKey} {...module} />
        ))}
      </FeedSection>
    )
  );
}

function Module({ moduleKey, responseTimestamp }: ModulesItem['modules'][number]) {
  const data = useModuleData().moduleData(moduleKey);
  if (!data) return null;
  const { tagText, title, image, buttonText, onPress, onDoSurveyPress } = data;
  return (
    <BHModuleCard
      {...{ tagText, title, image, buttonText, onPress }}
      lastUsedDate={responseTimestamp}
      onButtonPress={onDoSurveyPress.func}
      loading={onDoSurveyPress.loading}
    />
  );
}

export function HomeFeedTips({ tips }: Item<'SAVED_TIPS'>) {
  const { navigate } = useMergeNavigation();
  const [tip, ...others] = tips;
  return tip && !others.length ? (
    <FeedSection subtitle="Saved tips">
      <BHTipCard tip={tipMapper(tip)} />
    </FeedSection>
  ) : (
    <FeedSection isWide>
      <BHTipCarousel tips={tips} onPress={() => navigate('SavedTips')} />
    </FeedSection>
  );
}

export function HomeFeedGroup({ groupId, group }: Item<'COMMUNITY_SUPPORT'>) {
  const { navigate } = useMergeNavigation();
  const open = () => navigate('GroupScreen', { groupId });
  return (
    <FeedSection
      title="Find support"
      body="Ask questions, share your experience, and connect with a group of parents working through these exercises!"
    >
      <GroupCardComponent
        color={group.color}
        numMembers={group.numMembers}
        groupName={group.name}
        imageUrl={group.tileImg}
        buttonText="Join the discussion"
        onCardPress={open}
        onButtonPress={open}
      />
    </FeedSection>
  );
}

export function HomeFeedComingSoon({ featureKey }: Item<'COMING_SOON'>) {
  const isAsked = useASelector(({ persisted }) => persisted.habitBuilderPressed);
  useCatchSecondTap(isAsked);
  const setHabitBuilderPressed = usePersistedAction('setHabitBuilderPressed');
  const { record } = useRecord();
  const showToast = useToast();
  if (featureKey !== 'HABIT_BUILDER' || isAsked) return null;
  const notify = () => {
    setHabitBuilderPressed(true);
    record({
      event_type: MirravelEvents.Click,
      button_name: 'notify_me',
      unit_location: 'coming_soon_habit_builder',
      page_screenname: 'exercises_lp',
    });
    showToast('We’ll email you when the Habit Builder is ready to go!');
  };
  return (
    <FeedSection title="Coming soon">
      <HabitBuilderComponent
        contentTitle="Habit Builder"
        contentDescription="Get reminders to practice these methods, track your progress, and celebrate wins when the Habit Builder is released!"
        buttonText="Notify me!"
        onButtonPress={notify}
      />
    </FeedSection>
  );
}

const SmallButton = (props: { buttonText: string; onPress: () => void }) => (
  <Button {...props} buttonSize="Small" buttonBackgroundColor="colorForegroundPeach" />
);

export function HomeFeedFeedback() {
  const { onPress } = useBHOFeedback();
  return (
    <View style={{ backgroundColor: theme.colorForegroundDarkblueTint }}>
      <Notice
        isLight
        icon="discussion"
        title="Tell us what you think"
        text="As a valuable Joriva user, sharing your thoughts will help improve these exercises."
      >
        <SmallButton buttonText="I have feedback" onPress={onPress} />
      </Notice>
    </View>
  );
}

export function HomeFeedExperts() {
  const { navigate } = useMergeNavigation();
  const page = 'componentAuthTopContainerBackgroundColor';
  return (
    <View style={{ backgroundColor: theme[page] }}>
      <TableDivider divider="wave" tintColor={page} waveBackgroundColor="colorBackgroundHighPeachTint" />
      <Notice
        icon="verified_lg"
        title="Meet our experts"
        text="Get to know the team that developed these science-based methods!"
      >
        <SmallButton
          buttonText="Learn more"
          onPress={() => navigate('WebviewScreen', { uri: `${site}/our-experts` })}
        />
      </Notice>
      <TableDivider divider="wave" tintColor="colorForegroundDarkblueTint" waveBackgroundColor={page} />
    </View>
  );
}
