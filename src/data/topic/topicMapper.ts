/*
 * Turns topics and topic modules from the server into objects without nulls, or into a refusal
 * with its reason. A list passes through cleanTopicV2 entry by entry and is then sorted. A module
 * needs a valid topic and expert, while invalid articles and posts are just left out.
 */
import { getArrayWithNoDevReasons, hasDevReason } from '@/base/devReasons';
import { build, cleanArray, refuse, required } from '@/base/mapper';
import { cleanArticlesV2, type SimplifiedArticle } from '../article/articleMapper';
import { cleanSimplifiedPostsV2, type SimplifiedPost } from '../post/postMapper';
import type { AdjacentTopicQuery, TopicFragment, YourTopicQuery } from '../types';
import { cleanSimplifiedUserV2, type SimplifiedUser } from '../user/userMapper';

export type SimplifiedTopic = {
  created_at: string;
  id: string;
  name: string;
  updated_at: string;
  is_user_subscribed: boolean;
  /** The topic is a learning difference. */
  is_ltd: boolean;
};

/** A module of the home feed on one topic: articles, and an expert with posts and articles. */
export type YourTopicModule = {
  expert: SimplifiedUser;
  topic: SimplifiedTopic;
  articles: SimplifiedArticle[];
  expert_posts: SimplifiedPost[];
  expert_articles: SimplifiedArticle[];
  referring_topic: { name: string };
};

/**
 * An empty text is refused like null: id '' gives the reason 'cleanTopicV2: no id'. The two flags
 * instead fall back to false.
 */
export const cleanTopicV2 = build('cleanTopicV2', (topic: TopicFragment): SimplifiedTopic => ({
  created_at: required(topic.created_at, 'cleanTopicV2: no created_at'),
  id: required(topic.id, 'cleanTopicV2: no id'),
  name: required(topic.name, 'cleanTopicV2: no name'),
  updated_at: required(topic.updated_at, 'cleanTopicV2: no updated_at'),
  is_user_subscribed: topic.is_user_subscribed ?? false,
  is_ltd: topic.is_ltd ?? false,
}));

/** Sorted by name. If one was refused, all results stay in the server's order. */
export function cleanTopicsV2(topics?: readonly (TopicFragment | null)[] | null) {
  const cleaned = cleanArray(cleanTopicV2, topics);
  if (hasDevReason(cleaned)) return cleaned;
  // Compares by the rules of the runtime's default language, so Émotions comes before reading
  // rather than after it.
  const { compare } = new Intl.Collator();
  return getArrayWithNoDevReasons(cleaned).sort((a, b) => compare(a.name, b.name));
}

const failed = (part: string) => `cleanYourTopic failed condition: (!${part})`;
/**
 * Keeps the inner reason in the outer one, so a null name still shows as 'cleanTopicV2: no name'.
 */
const invalid = (part: string) => (reason: string) => `cleanYourTopic failed because ${part} has dev reason: ${reason}`;

export const cleanYourTopicV2 = build(
  'cleanYourTopicV2',
  ({ yourTopic, adjacentTopic }: Partial<YourTopicQuery & AdjacentTopicQuery>): YourTopicModule => {
    // yourTopic wins when both are given; {} has neither and is refused with (!p2).
    const found = yourTopic ?? adjacentTopic ?? refuse(failed('p2'));
    const topic = required(cleanTopicV2(found.topic), failed('topic'), invalid('topic'));
    return {
      expert: required(cleanSimplifiedUserV2(found.expert), failed('expert'), invalid('expert')),
      topic,
      articles: getArrayWithNoDevReasons(cleanArticlesV2(found.articles)),
      expert_posts: getArrayWithNoDevReasons(cleanSimplifiedPostsV2(found.expert_posts)),
      expert_articles: getArrayWithNoDevReasons(cleanArticlesV2(found.expert_articles)),
      referring_topic: { name: found.referring_topic?.name ?? '' },
    };
  },
  failed('p'),
);
