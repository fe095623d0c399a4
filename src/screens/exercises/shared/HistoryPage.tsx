import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { surveyHistory } from '@/data/survey/surveyHistory';
import type { TBHSurveyHistoryItem } from '@/data/survey/surveyMapper';
import { HISTORY_LIMIT } from '@/data/survey/versionMap';
import { useFreshList } from '@/data/query/useFreshList';
import { Caret } from '@/design/Icon';
import { HeaderF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { PagedList } from '@/feed/PagedList';
import type { ModuleKey } from '../parts/useModuleData';
import { ResultsTitle } from './ExercisePage';
import { useBHImpression, useExerciseBar } from './useExercisePage';

type Props = {
  surveyKey: ModuleKey;
  title: string;
  note?: string;
  source: ReturnType<typeof surveyHistory>;
  /** The page size. */
  limit?: number;
  draw: (log: TBHSurveyHistoryItem) => ReactNode;
};

/** The member's past logs, latest first. */
export function HistoryPage({ surveyKey, title, note, source, limit = HISTORY_LIMIT, draw }: Props) {
  const list = useFreshList(source, { survey_key: surveyKey, limit });
  useBHImpression(surveyKey, 'history');
  return (
    <PagedList
      list={list}
      draw={draw}
      header={<ResultsTitle title={title} note={note} />}
      tabIndex={0} // lets the keyboard scroll the list, whose cards may have no buttons
      style={styles.page}
      {...useExerciseBar(surveyKey)}
    />
  );
}

type CardProps = {
  date?: string;
  time?: string;
  /** Whether opening the card shows more. */
  isOpenable?: boolean;
  expand?: boolean;
  children: (isOpen: boolean) => ReactNode;
};

/** A past log. Pressing its title opens or closes it. */
export function HistoryCard({ date, time, isOpenable = true, expand = false, children }: CardProps) {
  const [isOpen, setIsOpen] = useState(expand);
  return (
    <View style={styles.card}>
      <Touchable
        role="button"
        aria-expanded={isOpenable ? isOpen : undefined}
        disabled={!isOpenable}
        activeOpacity={0.2}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <HeaderF4 role="none">{date}</HeaderF4>
        <HeaderF4 role="none" style={styles.time}>
          {time}
        </HeaderF4>
        {isOpenable && <Caret isOpen={isOpen} tint={theme.colorStaticDarkblue} />}
      </Touchable>
      {children(isOpen)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.colorBackgroundLiteCreamLite },
  card: {
    marginHorizontal: 32,
    paddingBottom: theme.sizeSpacer5,
    borderTopWidth: 1,
    borderColor: theme.colorForegroundOchreTint,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  time: { flex: 1 },
});
