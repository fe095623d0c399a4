import { StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { GroupPreview } from '@/cards/group/GroupPreview';
import { TopicGroupCell } from '@/cards/group/TopicGroupCell';
import { useGroupAndPostsSet } from '@/cards/group/useGroupAndPostsSet';
import { TopicOfInterest } from '@/cards/topic/TopicOfInterest';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { InlineSpinner } from '@/design/InlineSpinner';
import { sideBySide } from '@/design/layout';
import { SectionHeading } from '@/design/SectionHeading';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useParams } from '@/navigation/hooks';
import { FlatList, ScrollView } from '@/platform/ScrollView';
import { useTopic } from './TopicHooks';

export function TopicScreen() {
  const { topicId = '' } = useParams<'TopicScreen'>();
  return <Topic key={topicId} topicId={topicId} />; // the key makes another topic start at its top
}

function Topic({ topicId }: { topicId: string }) {
  const { topic, scrolling, followOrUnfollowTopic, ...articleActions } = useTopic(topicId);
  if (!topic) return <InlineSpinner show debugName="topic screen loading" />;
  const { onScroll, scrollEventThrottle } = scrolling;
  return (
    <ScrollView onScroll={onScroll} scrollEventThrottle={scrollEventThrottle} style={styles.page}>
      <Padding />
      <TopicOfInterest
        id={topicId}
        title={topic.name ?? ''}
        action={topic.is_user_subscribed ? 'following' : 'follow'}
        onPress={followOrUnfollowTopic}
        style={styles.header}
      />
      {topic.recommended_group && <RecentlyActive group={topic.recommended_group} />}
      <Heading>All related groups</Heading>
      {topic.groups.map(({ id, name, thumbnail_img, expert_display_name, expert_subtitle }) => (
        <TopicGroupCell
          key={id}
          id={id}
          name={name}
          image={thumbnail_img}
          expertDisplayName={expert_display_name}
          expertSubtitle={expert_subtitle}
        />
      ))}
      {!topic.groups.length && <Nothing>There are no groups on this topic yet.</Nothing>}
      <TableDivider divider="slope" tintColor="colorBackgroundPagePeachTint" />
      <Articles articles={topic.articles} {...articleActions} />
    </ScrollView>
  );
}

function RecentlyActive({ group }: { group: GroupSummary }) {
  const actions = useGroupAndPostsSet();
  return (
    <>
      <TableDivider divider="wave" tintColor="colorBackgroundPagePeachTint" />
      <View style={styles.active}>
        <Text size={2} style={styles.activeLabel}>
          Recently active
        </Text>
        <GroupPreview groupSummary={group} {...actions} />
      </View>
      <TableDivider
        divider="triangle"
        tintColor="colorBackgroundPageCreamLite"
        waveBackgroundColor="colorBackgroundPagePeachTint"
      />
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <SectionHeading style={styles.heading}>{children}</SectionHeading>
);

const Nothing = ({ children }: { children: string }) => (
  <Text size={3} style={styles.nothing}>
    {children}
  </Text>
);

type ArticlesProps = Pick<ReturnType<typeof useTopic>, 'bookmarkOrUnbookmarkArticle' | 'openArticle'> & {
  articles: NonNullable<ReturnType<typeof useTopic>['topic']>['articles'];
};

const Articles = ({ articles, openArticle, bookmarkOrUnbookmarkArticle }: ArticlesProps) => (
  <View style={styles.articles}>
    <Heading>Related articles</Heading>
    {articles.length ? (
      <FlatList
        {...sideBySide}
        data={articles}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <CardArticleTeaser
            article={item}
            cardSize="small"
            onPress={openArticle}
            onPressBookmark={bookmarkOrUnbookmarkArticle}
            style={styles.article}
          />
        )}
        contentContainerStyle={styles.row}
      />
    ) : (
      <Nothing>There are no articles on this topic yet.</Nothing>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  header: { marginHorizontal: theme.sizeSpacer4 },
  heading: { marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer4 },
  nothing: { marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer4 },
  active: {
    gap: theme.sizeSpacer3,
    paddingTop: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPagePeachTint,
  },
  activeLabel: { marginHorizontal: theme.sizeSpacer4, color: theme.colorForegroundSlate },
  articles: { minHeight: 350, paddingTop: theme.sizeSpacer4, backgroundColor: theme.colorBackgroundPagePeachTint },
  row: { gap: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer5 },
  article: { width: theme.scale240 },
});
