import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { ScrollView } from '@/platform/ScrollView';
import { BHOutburstLanding } from '../parts/BHOutburstLanding';
import { BHReminderButton } from '../parts/BHReminderButton';
import { modules, type ModuleKey } from '../parts/useModuleData';
import { useBHImpression } from './useExercisePage';
import { useReminder } from './useReminder';

type Props = {
  surveyKey: ModuleKey;
  image: EIcon;
  description: string;
  /** What members log in the exercise, such as "reactions". */
  type?: string;
  numberOfUsers?: number;
  hasReminder?: boolean;
  /** The cards that open its parts. */
  children: ReactNode;
};

function useHomeBar(title: string) {
  const { navigate } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    title: '',
    titleFontSize: 3,
    titleAlign: 'center',
    navbarBackgroundColor: 'componentAuthTopContainerBackgroundColor',
    onBackPress: () => navigate('LandingPage'), // the same from wherever the member came
    onRightEndPress: onSearchIconPressed,
  });
  return useStickyDidScroll({ title, navbarBackgroundColor: 'colorBackgroundHighWhite' });
}

export function ExerciseHome({ surveyKey, hasReminder = true, children, ...landing }: Props) {
  const { title, tagText } = modules[surveyKey];
  const { onScroll, scrollEventThrottle } = useHomeBar(title);
  const { time, dayOfWeek, openReminder } = useReminder(surveyKey);
  useBHImpression(surveyKey, 'lp');
  // By their keys the two change places without being drawn anew, so the button keeps the focus once a reminder is set.
  const reminder = hasReminder && (
    <BHReminderButton key="reminder" time={time} dayOfWeek={dayOfWeek} onPress={() => openReminder()} />
  );
  const cards = <Fragment key="cards">{children}</Fragment>;
  return (
    <ScrollView onScroll={onScroll} scrollEventThrottle={scrollEventThrottle} style={styles.page}>
      <Padding />
      <BHOutburstLanding title={title} tag={tagText} {...landing} />
      <View style={styles.cards}>{time ? [cards, reminder] : [reminder, cards]}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.componentAuthTopContainerBackgroundColor },
  cards: { gap: theme.sizeSpacer4, paddingTop: 32, paddingBottom: 52, paddingHorizontal: theme.sizeSpacer4 },
});
