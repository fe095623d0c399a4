import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps, type ViewProps } from 'react-native';
import type { Surroundings } from './surroundings';

/** A component with fixed data, and the providers it needs. */
export type StoryInfo = Surroundings & {
  suite: string;
  component: ComponentType;
  /** The snapshot waits for these: texts, or "testid:" with a test id. */
  predicates: string[];
  stackNavigationOptions?: StackNavigationOptions;
  /** What the screen's route takes. */
  initialParams?: object;
  /** Moves, or shows too much to be kept as a text. */
  skipSnapshotTest?: boolean;
};

export type Row = Omit<StoryInfo, 'suite' | 'predicates'> & Partial<StoryInfo>;

export const storiesIn = <Name extends string>(suite: string, rows: Record<Name, Row>) =>
  Object.fromEntries(
    Object.entries<Row>(rows).map(([name, row]) => [name, { suite, predicates: [], ...row }]),
  ) as Record<Name, StoryInfo>;

export const CC = (props: ViewProps) => <View {...props} style={styles.column} />;
/** Can be focused, so that the keyboard can scroll it. */
export const Scroll = (props: ScrollViewProps) => <ScrollView {...props} tabIndex={0} style={styles.fill} />;

/** Draws the component once for each set of props. */
export const variants =
  <Props extends object>(Component: ComponentType<Props>, sets: Record<string, Props>) =>
  () => (
    <CC>
      {Object.entries(sets).map(([name, props]) => (
        <Component key={name} {...props} />
      ))}
    </CC>
  );

const styles = StyleSheet.create({
  column: { flex: 1, margin: 20, justifyContent: 'space-evenly', alignItems: 'center' },
  fill: { flex: 1 },
});
