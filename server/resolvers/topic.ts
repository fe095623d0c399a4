import { articlesAbout } from './article';
import { canRead, find, newestFirst, postsIn, readablePosts, type Context } from '../community';
import { page, type PageArgs } from '../lists';
import type { Group, Topic as TopicRecord } from '../records';
import type { World } from '../world';

export const topicsByIds = ({ topics }: World, ids: Iterable<string>) => [...ids].flatMap((id) => topics.get(id) ?? []);

const groupsAbout = ({ world }: Context, { id }: TopicRecord) =>
  [...world.groups.values()].filter(({ topicIds }) => topicIds.includes(id));

/** A topic with its expert and the expert's latest posts. */
function module(context: Context, topic: TopicRecord | undefined, referring_topic: TopicRecord | undefined) {
  const { world } = context;
  const group = topic && groupsAbout(context, topic).find(({ expertId }) => expertId);
  if (!group) return null;
  const expert = world.members.get(group.expertId!)!;
  const others = group.topicIds.filter((id) => id !== topic.id);
  return {
    topic,
    referring_topic,
    expert,
    articles: articlesAbout([topic.id]).slice(0, 2),
    expert_posts: readablePosts(context)
      .filter(({ authorId }) => authorId === expert.id)
      .slice(0, 5),
    expert_articles: articlesAbout(others).slice(0, 2),
  };
}

const hasExpert = (context: Context) => (topic: TopicRecord) =>
  groupsAbout(context, topic).some(({ expertId }) => expertId);

const Topic = {
  is_user_subscribed: ({ id }: TopicRecord, _: unknown, { me }: Context) => me.topics.has(id),
  updated_at: ({ created_at }: TopicRecord) => created_at,
  groups: (topic: TopicRecord, args: PageArgs, context: Context) => page(groupsAbout(context, topic), args, 20),
  recommended_groups(topic: TopicRecord, args: PageArgs, context: Context) {
    const latest = (group: Group) => postsIn(group, context)[0]?.created_at ?? '';
    const open = groupsAbout(context, topic).filter((group) => canRead(group, context.me));
    const groups = newestFirst(open.map((group) => ({ group, created_at: latest(group) })));
    return page(
      groups.map(({ group }) => ({ topic, group })),
      args,
    );
  },
  newAtMirravel: ({ id }: TopicRecord) => page(articlesAbout([id]), {}, 5),
};

export const topic = {
  Topic,
  Query: {
    topic: (_: unknown, { id }: { id: string }, { world }: Context) => find(world.topics, id, 'topic'),
    topics: (_: unknown, args: PageArgs, { world }: Context) => page([...world.topics.values()], args),
    userTopics: (_: unknown, args: PageArgs, { world, me }: Context) => page(topicsByIds(world, me.topics), args),

    /** A followed topic with an expert, or else the topic for newcomers. */
    yourTopic(_: unknown, __: unknown, context: Context) {
      const { world, me } = context;
      const followed = topicsByIds(world, me.topics);
      const found = followed.find(hasExpert(context)) ?? world.topics.get('new-here')!;
      const near = new Set(groupsAbout(context, found).flatMap(({ topicIds }) => topicIds));
      return module(
        context,
        found,
        followed.find((one) => one !== found && near.has(one.id)),
      );
    },
    /** A topic that the member doesn't follow, from a group on one that they do. */
    adjacentTopic(_: unknown, __: unknown, context: Context) {
      const { world, me } = context;
      for (const followed of [...topicsByIds(world, me.topics), ...world.topics.values()]) {
        const near = groupsAbout(context, followed).flatMap(({ topicIds }) => topicsByIds(world, topicIds));
        const found = near.find((one) => one !== followed && !me.topics.has(one.id) && hasExpert(context)(one));
        if (found) return module(context, found, followed);
      }
      return null;
    },
  },
  Mutation: {
    subscribeToTopic: (_: unknown, { id }: { id: string }, { world, me }: Context) =>
      !!me.topics.add(find(world.topics, id, 'topic').id),
    unsubscribeFromTopic: (_: unknown, { id }: { id: string }, { me }: Context) => me.topics.delete(id),
  },
};
