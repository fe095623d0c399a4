import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { renderInApp } from '@/data/query/renderInApp';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { LinkPreviewFull } from './LinkPreviewFull';

const url = 'https://www.example.org:8080/page?a=b';
const Screen = () => (
  <ActionSheetProvider>
    <LinkPreviewFull url={url} title="A page" description="About it" />
  </ActionSheetProvider>
);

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
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, choose) => choose(options.indexOf(choice)));
  const app = open('CreateAPostScreen');
  app.store.dispatch(appLifecycleActions.setTempLinkUrl(url));
  await app.settle(() => fireEvent.press(screen.getByText('A page')));
  expect(app.store.getState().appLifecycle.tempLinkUrl).toBe(kept);
});
