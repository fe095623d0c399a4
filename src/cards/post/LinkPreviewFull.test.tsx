import { act, fireEvent, screen } from '@testing-library/react-native';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { choose, renderInApp } from '@test/app';
import { LinkPreviewFull } from './LinkPreviewFull';

const url = 'https://www.example.org:8080/page?a=b';
const Screen = () => <LinkPreviewFull url={url} title="A page" description="About it" />;

function open(name: string) {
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

test.each([
  ['Remove preview', undefined],
  ['Cancel', url],
])('in a post still being written, "%s"', async (choice, kept) => {
  choose(choice);
  const app = open('CreateAPostScreen');
  app.store.dispatch(appLifecycleActions.setTempLinkUrl(url));
  await app.settle(() => fireEvent.press(screen.getByText('A page')));
  expect(app.store.getState().appLifecycle.tempLinkUrl).toBe(kept);
});
