import { fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Share } from 'react-native';
import { renderAs } from '@test/app';
import { ResourceGuideScreen } from './guide/ResourceGuideScreen';

const ADHD = '612d04bb24193186932ea276';

/** Opens the guide as a search does. */
async function openGuide() {
  const app = await renderAs('maya', null, {
    ResourcesGuideScreen: ResourceGuideScreen,
    WebviewScreen: () => null,
  });
  await app.settle(() => app.navigation.navigate('ResourcesGuideScreen', { id: ADHD }));
  await screen.findByRole('heading', { name: 'ADHD' });
  return app;
}

test('a guide that a search has opened is shared by its own link', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  const app = await openGuide();
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(share.mock.calls[0]![0]).toMatchObject({ url: 'http://localhost/community-app/resources/guide/adhd' });
  expect(app.recorded).toContainEqual(expect.objectContaining({ event_type: 'share', resource_id: ADHD }));
});

test('tips open together, behaviors each for itself', async () => {
  await openGuide();
  fireEvent.press(screen.getByRole('button', { name: 'Homework' }));
  const open = () => screen.getAllByRole('button', { expanded: true }).map((head) => head.props.accessibilityLabel);
  expect(open()).toHaveLength(6);
  fireEvent.press(screen.getByText('Collapse all', { includeHiddenElements: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Interrupting' }));
  expect(open()).toEqual(['Interrupting']);
});

test('to a screen reader all is open, and each part leads to its first page', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const app = await openGuide();
  const part = await screen.findByRole('link', { name: /^Interrupting Your child may be afraid/ });
  expect(screen.queryByText('Expand all', { includeHiddenElements: true })).toBeNull();
  fireEvent(part, 'accessibilityAction', { nativeEvent: { actionName: 'magicTap' } });
  expect(app.opened.at(-1)).toMatchObject({
    name: 'WebviewScreen',
    params: { uri: expect.stringContaining('interrupts') },
  });
});
