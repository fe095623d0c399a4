import { Component, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Flex, Row } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { Stories } from '../registry';
import { screenOf, Stack } from './StoryNavigator';

/** Shows a story's error, so that the next stories can still run. */
class StoryOrError extends Component<{ children: ReactNode }> {
  state = { failure: undefined };
  static getDerivedStateFromError = (error: unknown) => ({ failure: String(error) });
  render() {
    return this.state.failure ? <Text>{this.state.failure}</Text> : this.props.children;
  }
}

/** Goes through all stories, for checks and screenshots. "turbo 2/4" takes the second quarter. */
export function StoryRunner({ page }: { page: string }) {
  const [part = 1, parts = 1] = page.match(/\d+/g)?.map(Number) ?? [];
  const all = Stories.flatMap(({ substories }) => substories);
  const stories = all.slice((all.length * (part - 1)) / parts, (all.length * part) / parts);
  const [at, setAt] = useState(0);
  const story = stories[at];
  if (!story) return null;
  return (
    <Flex>
      <StoryOrError key={at}>
        <Stack.Navigator>{screenOf(story)}</Stack.Navigator>
      </StoryOrError>
      <Row style={styles.bar}>
        <Text role="status">{`${story.suite} ${story.name}, ${at + 1} of ${stories.length}`}</Text>
        <Touchable role="button" aria-label="Next story" onPress={() => setAt((at + 1) % stories.length)}>
          <Text bold>Next</Text>
        </Touchable>
      </Row>
    </Flex>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'space-between', padding: theme.sizeSpacer4, backgroundColor: theme.colorStaticWhite },
});
