/*
 * Tests the activity list through the whole app, signed in as a member with posts, comments and
 * replies. One test checks the sentence and the destination of rows, the other that the list
 * reloads when the screen regains focus.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import { Commentable } from '@/base/enums';
import { renderAs } from '@test/app';
import { YourActivityScreen } from './YourActivityScreen';

test('each row tells what the member did, where and to whom, and leads there', async () => {
  const { opened } = await renderAs('maya', <YourActivityScreen />);
  for (const sentence of [
    /^Needed to vent in Raising kids with ADHD: “He did the first one/,
    /^Commented on Ben H.’s post in Routines that stick with Jas: “We’re a seamless house/,
    /^Replied to Dr. Amara Osei’s comment in Raising kids with ADHD: “I just read this/,
    /^Commented on Name it, then wait’s tip: “Counting to ten/,
  ])
    await screen.findByText(sentence);
  // The first row is the member's own post, so it opens the post itself and not a screen of
  // replies.
  fireEvent.press(screen.getByText(/^Needed to vent in Raising/));
  expect(opened).toMatchObject([{ name: 'PostScreen' }]);
});

test('what the member has written meanwhile is there when they come back', async () => {
  const { client, navigation, settle } = await renderAs('maya', <YourActivityScreen />);
  await screen.findByText(/^Needed to vent in/);
  act(() => navigation.navigate('PostScreen'));
  const body = 'We tried it today';
  const comment = { parentId: 'p-heavy-work', parentType: Commentable.Post, body, rich_body: [{ content: body }] };
  // The comment is sent straight through the client while another screen is in front, without the
  // app's own comment form.
  await settle(() => client.mutate({ mutation: CREATE_COMMENT, variables: { comment } }));
  // Going back gives the screen focus again, which triggers the reload that brings the new
  // comment.
  act(() => navigation.goBack());
  await screen.findByText(/We tried it today/);
});
