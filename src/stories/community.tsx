import { StyleSheet, View } from 'react-native';
import { CardTopics } from '@/cards/post/CardTopics';
import { useTopicForIntroduction } from '@/cards/post/introductionTopics';
import { LinkPreviewFull } from '@/cards/post/LinkPreviewFull';
import { PostCard } from '@/cards/post/PostCard';
import { TipCard } from '@/cards/prompt/TipCardCarousel';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { LinkPreviewGrey } from '@/design/LinkPreviewGrey';
import { theme } from '@/design/theme';
import { TEST_LINK_PREVIEW } from '@/devtools/records/articles';
import { TEST_SIMPLIFIED_TOPICS_POST } from '@/devtools/records/posts';
import { storiesOf } from './registry';

const tips = [
  ['Find the right fidget', 'ADHD'],
  ['Set a timer', 'Random'],
  ['Schedule “brain breaks”', 'Dyslexia'],
  ['Don’t get personal', 'Quantum'],
].map(([title, tag], index): SimplifiedPrompt => ({
  id: `${index + 1}`,
  type: 'prompt',
  title: title!,
  body: '',
  numComments: 0,
  numReactions: 0,
  reaction_rollup: {},
  tags: [tag!],
}));

const colors = [
  theme.colorForegroundPeach,
  theme.colorForegroundOchreTint,
  theme.colorStaticDarkblueLite,
  theme.colorBackgroundLiteMidblueLite,
];

function CardTopicsStories({ fullPost }: { fullPost: boolean }) {
  const { topics, selected, onSelect } = useTopicForIntroduction();
  if (fullPost) return <CardTopics topics={topics} selected={selected} onSelect={onSelect} />;
  return <CardTopics topics={topics} order={topics.map(({ id }) => id)} />;
}

storiesOf('Components')
  .add('LinkPreviewGrey', () => (
    <View style={{ paddingHorizontal: 20 }}>
      <LinkPreviewGrey />
    </View>
  ))
  .add('LinkPreviewFullDefault', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="default" />)
  .add('LinkPreviewFullDefaultNoImage', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} image={undefined} />)
  .add('LinkPreviewFullDefaultNoDescription', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} description={undefined} />)
  .add('LinkPreviewFullInline', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="inline" />)
  .add('LinkPreviewFullNoBorder', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="no-border" />);

storiesOf('Experiments')
  .add('CardTopicsCard', () => <CardTopicsStories fullPost={false} />)
  .add('CardTopicsFullPost', () => <CardTopicsStories fullPost />)
  .add('IntroductionPostCard', () => (
    <View style={styles.box}>
      <PostCard content={TEST_SIMPLIFIED_TOPICS_POST} truncateBodyAfterLines={4} />
    </View>
  ))
  .add('TipCard', () => (
    <View style={styles.tips}>
      {tips.map((prompt, index) => (
        <TipCard key={prompt.id} prompt={prompt} color={colors[index]!} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  box: { padding: 20 },
  tips: { flex: 1, margin: 100, justifyContent: 'space-between' },
});
