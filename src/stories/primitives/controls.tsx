import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReactionButton } from '@/cards/reactions/ReactionButton';
import type { ReactionEmoji } from '@/cards/reactions/reactionEmojis';
import { PopularTags } from '@/cards/topic/PopularTags';
import { CountedTabs } from '@/design/CountedTabs';
import { Dot, Indicator } from '@/design/Indicator';
import { Input } from '@/design/Input';
import { Text } from '@/design/Text';
import { TextCheck } from '@/design/TextCheck';
import { TextToggle } from '@/design/TextToggle';
import { Toast } from '@/design/ToastProvider';
import { ToggleToken } from '@/design/ToggleToken';
import { TEST_TOPIC } from '@/devtools/records/groups';
import { showAlert } from '@/platform/alert';
import { images } from '../images';
import { CC, storiesIn, variants } from '../storyInfo';

const reactions: [ReactionEmoji, count: number, isOn: boolean][] = [
  ['hundred_points_symbol', 0, false],
  ['hundred_points_symbol', 7, false],
  ['hundred_points_symbol', 999, true],
  ['hundred_points_symbol', 1000, true],
  ['crying_face', 1, false],
  ['party_popper', 100, false],
  ['red_heart', 999, true],
  ['thumbs_up', 9999, true],
  ['red_heart', 1000, false],
  ['thumbs_up', 0, false],
  ['hundred_points_symbol', 999, true],
  ['crying_face', 27, false],
];

const ReactionButtons = () => (
  <View style={styles.reactions}>
    {reactions.map(([emoji, count, isOn], index) => (
      <View key={index} style={styles.reaction}>
        <ReactionButton emoji={emoji} count={count} isCurrentUserSelected={isOn} onPress={() => {}} />
      </View>
    ))}
  </View>
);

const tabs = [
  { name: 'Group', title: 'Groups', count: 5 },
  { name: 'Topics', title: 'Topics', count: 4 },
  { name: 'Post', title: 'Post', count: 3 },
];

function Tabs() {
  const [selected, setSelected] = useState('Group');
  return <CountedTabs tabs={tabs} selected={selected} onPress={setSelected} />;
}

const placeholder = 'Add a reply';
const sizes = Array.from({ length: 10 }, (_, index) => index + 1);

export const controls = storiesIn('Primitives', {
  Dot: {
    component: variants(Dot, {
      DotFilledSmall: { brightness: 'filled', size: 'small' },
      DotUnfilledSmall: { brightness: 'unfilled', size: 'small' },
      DotTransparentSmall: { brightness: 'transparent', size: 'small' },
      DotFilledLarge: { brightness: 'filled', size: 'large' },
      DotUnfilledLarge: { brightness: 'unfilled', size: 'large' },
      DotTransparentLarge: { brightness: 'transparent', size: 'large' },
    }),
  },
  Indicator: { component: variants(Indicator, { second: { numDots: 4, value: 2 } }) },
  Input: {
    component: variants(Input, {
      avatar: { placeholder, avatarUri: images[0] },
      plain: { placeholder },
      full: {
        placeholder,
        avatarUri: images[1],
        value:
          'Lorem ipsum dolor sit amet, consectetur adipiscing elit. Sed do eiusmod tempor incididunt ut labore. Ut enim ad minim veniam, quis nostrud exercitation.',
      },
    }),
  },
  NavigationTab: { component: variants(Tabs, { only: {} }) },
  PopularTags: {
    component: variants(PopularTags, { topics: { pills: [TEST_TOPIC] } }),
    predicates: ['ADHD', 'testId:png-check_no_outline'],
  },
  ReactionButton: { component: ReactionButtons },
  Text: {
    component: () => (
      <CC>
        {sizes.map((size) => (
          <Text key={size} size={size}>
            Some random text
          </Text>
        ))}
        <Text size={5} bold>
          Some random text
        </Text>
        <Text size={5} alignment="center">
          Some random text
        </Text>
        <Text size={4}>
          <Text size={4} bold>
            Maya, Omar
          </Text>
          , and 4 others joined the group 🎉
        </Text>
      </CC>
    ),
  },
  TextCheck: {
    component: () => (
      <View style={styles.demo}>
        <Text bold>
          Text Check Demo: This primitive will add text with a checkbox next to it. It takes one prop, text.
        </Text>
        <TextCheck title="Daily" />
        <TextCheck title="Weekly" />
      </View>
    ),
    predicates: ['Daily'],
  },
  TextToggle: {
    component: () => (
      <View style={styles.demo}>
        <Text bold>Text Toggle Demo: This primitive will add text with a Toggle next to it.</Text>
        <TextToggle title="Turn on push notification" />
      </View>
    ),
    predicates: ['Turn on push notification'],
  },
  Toast: {
    component: () => (
      <View style={styles.toast}>
        <Toast title="Saved to your list!" onPress={() => showAlert('Pressed', 'You pressed it')} />
      </View>
    ),
    predicates: ['Saved to your list!', 'testId:png-close'],
  },
  ToggleToken: {
    component: variants(ToggleToken, {
      plain: { title: 'Question' },
      disabled: { title: 'General', buttonDisabled: true },
      selected: { title: 'Need to vent', selected: true },
    }),
    predicates: ['General'],
  },
});

const styles = StyleSheet.create({
  reactions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 50 },
  reaction: { width: 59, height: 42, justifyContent: 'center' },
  demo: { padding: 32 },
  toast: { flex: 1, maxHeight: 100 },
});
