import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { italics } from '@/design/Text';
import { BodyF2, HeaderF7 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useBackButton } from '@/headers/useBackButton';
import { ScrollView } from '@/platform/ScrollView';
import type { ModuleKey } from '../parts/useModuleData';
import { useExerciseBar } from './useExercisePage';

type Props = {
  surveyKey: ModuleKey;
  hasBack?: boolean;
  /** Goes back one screen when not given. */
  onBackPress?: () => void;
  /** The button to the next page. On a short page it is at the bottom of the screen. */
  footer?: ReactNode;
  children: ReactNode;
};

export function ExercisePage({ surveyKey, hasBack, onBackPress, footer, children }: Props) {
  useBackButton(onBackPress);
  const { onScroll, scrollEventThrottle } = useExerciseBar(surveyKey, hasBack, onBackPress);
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={scrollEventThrottle}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Padding />
      {children}
      <View style={styles.rest} />
      {footer}
    </ScrollView>
  );
}

/** The title of a page of results. */
export const ResultsTitle = ({ title, note }: { title: string; note?: string }) => (
  <View style={styles.title}>
    <HeaderF7>{title}</HeaderF7>
    {note && <BodyF2 style={styles.note}>{note}</BodyF2>}
  </View>
);

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundLiteCreamLite },
  content: { flexGrow: 1 },
  rest: { flexGrow: 1, height: 52 },
  title: { gap: theme.sizeSpacer2, paddingVertical: 32, paddingHorizontal: 32 },
  note: { ...italics, textAlign: 'center' },
  divider: { height: 1, marginVertical: 32, marginHorizontal: 32, backgroundColor: theme.colorForegroundOchreTint },
});
