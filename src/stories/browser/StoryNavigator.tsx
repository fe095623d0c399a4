import { createStackNavigator } from '@react-navigation/stack';
import { StatusBar, StyleSheet, View } from 'react-native';
import { makeLook } from '@/design/Text';
import { theme } from '@/design/theme';
import { Stories, type Story } from '../registry';
import { BrowserIndex } from './BrowserIndex';

export const Stack = createStackNavigator();

export const screenOf = ({ suite, name, component, screenOptions: { options, initialParams } }: Story) => (
  <Stack.Screen
    key={`${suite}_${name}`}
    name={`${suite}_${name}`}
    getComponent={() => component}
    initialParams={initialParams}
    options={{ headerTitle: `${suite} ${name}`, headerTitleStyle: styles.title, cardStyle: styles.card, ...options }}
  />
);

const stories = () => Stories.flatMap(({ substories }) => substories);

export const AllStories = () => (
  <Stack.Navigator>
    <Stack.Screen name="index" component={BrowserIndex} options={{ headerShown: false }} />
    {stories().map(screenOf)}
  </Stack.Navigator>
);

/** The first story with this name, or the list if there is none. */
export function OneStory({ name }: { name: string }) {
  const screens = stories()
    .filter((story) => story.name === name)
    .map(screenOf);
  if (!screens.length) return <AllStories />;
  return (
    <View style={styles.page}>
      <StatusBar hidden />
      <Stack.Navigator>{screens}</Stack.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  title: makeLook(4, true),
  card: { backgroundColor: theme.colorBackgroundPageCreamLite },
  page: { flex: 1, paddingBottom: 20, backgroundColor: theme.colorStaticBlack },
});
