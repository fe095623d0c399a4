import { ApolloLink } from '@apollo/client';
import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { FlatList } from 'react-native';
import { delay } from 'rxjs';
import { optional } from '@/base/mapper';
import type { Commentable } from '@/base/enums';
import { CREATE_COMMENT, REPLIES_ON_COMMENT } from '@/data/comment/commentDocuments';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import { ASSESSMENT_COMMENTS } from '@/data/poll/pollDocuments';
import { PROMPT, PROMPT_COMMENTS } from '@/data/prompt/promptDocuments';
import { cleanPromptV2 } from '@/data/prompt/promptMapper';
import { control, loadComment, renderAs } from '@test/app';
import { PollScreen } from '../poll/PollScreen';
import { RepliesScreen } from '../replies/RepliesScreen';
import { TipPostScreen } from '../tip/TipPostScreen';

type Client = Parameters<typeof loadComment>[0];
type Kind = {
  type: Commentable;
  id: string;
  Screen: ComponentType;
  load: (client: Client) => Promise<object>;
  count: (client: Client) => Promise<number | null | undefined>;
};

const fresh = { fetchPolicy: 'no-cache' } as const;
const comment: Kind = {
  type: 'Comment',
  id: 'c-three-math-problems-1',
  Screen: RepliesScreen,
  load: async (client) => ({ comment: await loadComment(client, comment.id) }),
  async count(client) {
    const { data } = await client.query({ ...fresh, query: REPLIES_ON_COMMENT, variables: { id: comment.id } });
    return data?.comment?.comments?.total;
  },
};
const tip: Kind = {
  type: 'Prompt',
  id: 'quick-five-coins',
  Screen: TipPostScreen,
  async load(client) {
    const { data } = await client.query({ query: PROMPT, variables: { id: tip.id } });
    return { prompt: optional(cleanPromptV2(data?.prompt)) };
  },
  async count(client) {
    const { data } = await client.query({ ...fresh, query: PROMPT_COMMENTS, variables: { id: tip.id } });
    return data?.promptComments?.total;
  },
};
const poll: Kind = {
  type: 'Assessment',
  id: 'poll-homework-time',
  Screen: PollScreen,
  load: async () => ({ pollId: poll.id }),
  async count(client) {
    const { data } = await client.query({ ...fresh, query: ASSESSMENT_COMMENTS, variables: { id: poll.id } });
    return data?.assessmentComments?.total;
  },
};

/** Opens the screen after others have written `more` comments. */
async function open({ type, id, Screen, load }: Kind, more: string[] = []) {
  const app = await renderAs('maya', async (client) => {
    for (const content of more) {
      const input = { parentId: id, parentType: type, rich_body: [{ content }] };
      await client.mutate({ mutation: CREATE_COMMENT, variables: { comment: input } });
    }
    return (
      <NavigationRouteContext value={{ key: 'thread', name: 'Thread', params: await load(client) }}>
        <Screen />
      </NavigationRouteContext>
    );
  });
  await app.settle(100);
  const send = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Share your thoughts...'), text);
    await app.settle(50); // as long as a quick hand needs at least
    fireEvent.press(screen.getByRole('button', { name: 'Post' }));
    await app.settle(100);
  };
  return { ...app, send };
}

const left = () => screen.getByLabelText('Share your thoughts...').props.value;
/** All rows, even those that aren't rendered yet. */
const shown = () => screen.UNSAFE_getByType(FlatList).props.data.map(({ body }: SimplifiedComment) => body);

beforeEach(() => control('reset', {}));

const more = Array.from({ length: 20 }, (_, index) => `no. ${index}`);

test('of a long thread the first replies show; one sent stands where the user reads, and none comes twice', async () => {
  const app = await open(comment, more);
  const first = shown();
  expect(first).toHaveLength(10);
  await app.send('Mine');
  expect(shown()).toEqual([...first, 'Mine']);
  for (let page = 0; page < 3; page++) {
    fireEvent(screen.getAllByTestId('post-card')[0]!, 'endReached');
    await app.settle(200);
  }
  expect(shown().slice(0, 11)).toEqual([...first, 'Mine']);
  expect(shown().slice(11)).toEqual(more.slice(more.indexOf(first.at(-1)) + 1));
  app.unmount();
});

const lost = { operation: 'CreateComment', times: 1, set: { data: null, errors: [{ message: 'Lost on the way' }] } };
const refused = { operation: 'CreateComment', times: 1, error: 'Not now' };

test.each([
  ['a reply in a long thread', comment, more],
  ['a comment on a tip', tip, []],
  ['a comment on a poll', poll, []],
])('%s: refused, the text stays; with its answer lost, it is there once', async (_, kind, others) => {
  const app = await open(kind, [...others, 'Thanks']);
  const before = await kind.count(app.client);
  await control('rules', refused);
  await app.send('Thanks');
  expect(left()).toBe('Thanks');
  await control('rules', lost);
  await app.send('Thanks');
  expect(left()).toBe('');
  expect(shown().at(-1)).toBe('Thanks');
  expect(await kind.count(app.client)).toBe(before! + 1);
  app.unmount();
});

test('a comment outlasts an answer that the server gave before it, but which came late', async () => {
  const app = await open(tip);
  const { link } = app.client;
  app.client.setLink(
    new ApolloLink((operation, forward) => {
      app.client.setLink(link); // only the first one is late
      return forward(operation).pipe(delay(300));
    }).concat(link),
  );
  const variables = { id: tip.id, limit: 10, skip: 0 };
  void app.client.query({ query: PROMPT_COMMENTS, variables, fetchPolicy: 'network-only' });
  await app.settle(50);
  await app.send('Still here');
  await app.settle(400);
  expect(shown().at(-1)).toBe('Still here');
  app.unmount();
});

test('a vote is sent once, and shows what all have voted; refused, it can be sent again', async () => {
  const app = await open(poll);
  const submit = () => screen.getByRole('button', { name: 'Submit' });
  expect(submit()).toBeDisabled();
  fireEvent.press(screen.getAllByRole('radio')[1]!);
  await control('rules', { operation: 'CreateAssessmentResponse', times: 1, error: 'Not now' });
  await app.settle(() => fireEvent.press(submit()));
  expect(screen.getAllByRole('radio')[1]).toBeChecked();
  await control('rules', { ...lost, operation: 'CreateAssessmentResponse' });
  await app.settle(() => {
    fireEvent.press(submit());
    fireEvent.press(submit());
  });
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
  screen.getByLabelText('Your vote');
  app.unmount();
});
