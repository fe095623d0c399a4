/*
 * Checks how topics and topic modules are sorted, reduced or refused. toMatchObject compares just
 * the fields listed, while an array must still match in length.
 */
import type { TopicFragment, YourTopicQuery } from '../types';
import { cleanTopicsV2, cleanYourTopicV2 } from './topicMapper';

/**
 * The defaults pass the mapper; a null name or an empty id makes it refuse the topic.
 */
const topic = (name: string | null, id = '1'): TopicFragment => ({
  id,
  name,
  created_at: '2024-03-01',
  updated_at: '2024-03-01',
  is_user_subscribed: null,
  is_ltd: null,
});

// Plain code unit order would give ADHD, School, reading, Émotions instead.
test('topics go by name, in the order of the language', () =>
  expect(cleanTopicsV2([topic('reading'), topic('ADHD'), topic('Émotions'), topic('School')])).toMatchObject(
    ['ADHD', 'Émotions', 'reading', 'School'].map((name) => ({ name })),
  ));

test('with one refused, all stay where the server put them', () =>
  expect(cleanTopicsV2([topic('reading'), topic('Math', ''), topic('ADHD')])).toMatchObject([
    { name: 'reading' },
    { __dev__reason: 'cleanTopicV2: no id' },
    { name: 'ADHD' },
  ]));

/**
 * The null article has to disappear, the empty title has to stay, and the image address has to
 * gain its https.
 */
const found = {
  topic: topic('ADHD'),
  expert: { id: '7' },
  articles: [null, { id: '1', title: '', headerImage: { url: '//images.example.org/1.png' } }],
  expert_posts: null,
  expert_articles: null,
  referring_topic: null,
} as unknown as YourTopicQuery['yourTopic'];

// A null yourTopic makes the mapper fall back to adjacentTopic.
test('the module of a topic leaves out what is invalid', () =>
  expect(cleanYourTopicV2({ yourTopic: null, adjacentTopic: found })).toMatchObject({
    topic: { name: 'ADHD' },
    expert: { id: '7' },
    articles: [{ id: '1', title: '', image: 'https://images.example.org/1.png', isBookmarked: false }],
    expert_posts: [],
    referring_topic: { name: '' },
  }));

// The rows follow the order of the checks, from no data at all to an invalid expert.
test.each([
  ['cleanYourTopic failed condition: (!p)', null],
  ['cleanYourTopic failed condition: (!p2)', {}],
  ['cleanYourTopic failed condition: (!topic)', { yourTopic: { ...found, topic: undefined } }],
  [
    'cleanYourTopic failed because topic has dev reason: cleanTopicV2: no name',
    { yourTopic: { ...found, topic: topic(null) } },
  ],
  ['cleanYourTopic failed because expert has dev reason: null', { yourTopic: { ...found, expert: null } }],
])('the module is refused: %s', (reason, data) =>
  expect(cleanYourTopicV2(data as YourTopicQuery)).toMatchObject({ __dev__reason: reason }),
);
