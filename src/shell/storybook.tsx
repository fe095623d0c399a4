import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { lazyScreen } from './lazyScreen';

let find: () => Promise<ComponentType>;

/** The shell may not import the stories, so the entry file passes their browser in. */
export const setStorybook = (next: typeof find) => {
  find = next;
};

const Loading = () => (
  <View style={styles.page}>
    <Text>StorybookUIRoot</Text>
    <ActivityIndicator size="large" aria-label="Loading" />
  </View>
);

export const LazyStorybookUIRoot = lazyScreen(() => find(), Loading);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colorStaticWhite },
});
