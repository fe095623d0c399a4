import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { lazyScreen } from './lazyScreen';

let find: () => Promise<ComponentType>;

/** The stories stand above the shell: the entry file hands their browser over. */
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
