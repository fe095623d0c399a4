import { createStackNavigator } from '@react-navigation/stack';
import { useState, type ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BodyF3, HeaderF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { Scroll } from './storyInfo';

const Stack = createStackNavigator();

type Props = {
  title: string;
  screen: ComponentType;
  /** What the screen's route takes, by the names to pick from. */
  choices: Record<string, object>;
  first: string;
};

/** Shows one screen with whatever is picked from a list above it. */
export function Picker({ title, screen, choices, first }: Props) {
  const [selected, setSelected] = useState(first);
  const { height } = useWindowDimensions();
  return (
    <Scroll>
      <HeaderF3 style={styles.heading}>{title}</HeaderF3>
      {Object.keys(choices).map((name) => (
        <Touchable key={name} role="link" onPress={() => setSelected(name)}>
          <BodyF3 underline style={styles.choice}>
            {name}
          </BodyF3>
        </Touchable>
      ))}
      <HeaderF3 style={styles.heading}>Selected Screen ({selected})</HeaderF3>
      <View style={{ height }}>
        <Stack.Navigator key={selected} screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Selected" getComponent={() => screen} initialParams={choices[selected]} />
        </Stack.Navigator>
      </View>
    </Scroll>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 32, marginLeft: 12, textAlign: 'left' },
  choice: { marginHorizontal: 20, color: theme.colorStaticMidblue },
});
