/*
 * Checks both things a press on the preview can do: open the page, or offer to remove the preview
 * while a post is being written.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { choose, renderInApp } from '@test/app';
import { LinkPreviewFull } from './LinkPreviewFull';

const url = 'https://www.example.org:8080/page?a=b';

function open(name: string, props?: { onRemove: () => void }) {
  const Screen = () => <LinkPreviewFull url={url} title="A page" description="About it" {...props} />;
  // The empty `WebviewScreen` gives the press a route to go to.
  const screens = { [name]: Screen, WebviewScreen: () => null };
  const app = renderInApp(
    () => {},
    () => ({}),
    screens,
  );
  act(() => app.navigation.navigate(name));
  return app;
}

test('a link’s preview opens its page', () => {
  const app = open('PostScreen');
  screen.getByText('www.example.org');
  fireEvent.press(screen.getByText('A page'));
  expect(app.navigation.getCurrentRoute()).toMatchObject({ name: 'WebviewScreen', params: { uri: url } });
});

// The number is how often `onRemove` must have run after the choice.
test.each([
  ['Remove preview', 1],
  ['Cancel', 0],
])('in a post still being written, "%s"', async (choice, removals) => {
  choose(choice);
  const onRemove = jest.fn();
  const app = open('CreateAPostScreen', { onRemove });
  await app.settle(() => fireEvent.press(screen.getByText('A page')));
  expect(onRemove).toHaveBeenCalledTimes(removals);
});
