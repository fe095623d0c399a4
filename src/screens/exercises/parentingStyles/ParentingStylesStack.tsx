import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { makeStack } from '@/navigation/makeStack';

/** A placeholder for a future exercise. Nothing opens it yet. */
const ParentingStylesHomeComponent = () => (
  <View style={styles.page}>
    <Text role="heading" size={7} bold style={styles.title}>
      Parenting Styles
    </Text>
  </View>
);

export const ParentingStylesStack = makeStack({
  ParentingStylesHome: { getComponent: () => ParentingStylesHomeComponent },
});

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.componentAuthTopContainerBackgroundColor,
  },
  title: { color: theme.componentAuthTopTitleColor },
});
