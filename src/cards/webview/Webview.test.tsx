/*
 * Tests the web view's screen and modal as Android users meet them: a PDF that is handed to
 * another app, and the back button on a modal page.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking, Modal, Platform } from 'react-native';
import { renderAs } from '@test/app';
import { download, sharePdf } from '@/platform/files';
import { WebviewModal, WebviewScreen } from './WebviewScreen';

// The download resolves from a timer, as a real one would finish later, so the test must settle
// before it can share the file.
jest.mock('@/platform/files', () => ({
  download: jest.fn(() => new Promise((resolve) => setTimeout(resolve, 0, 'file:///chart.pdf'))),
  sharePdf: jest.fn(),
}));

test('Android opens a PDF in another app, and can still send it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // The query shows that the file name stops at `chart.pdf`, while download and opening use the
  // whole address.
  const link = 'https://example.org/chart.pdf?a=1';
  const app = await renderAs('maya', <WebviewScreen link={link} />);
  await app.settle();
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(download).toHaveBeenCalledWith(link, 'chart.pdf');
  expect(sharePdf).toHaveBeenCalledWith('file:///chart.pdf');
  fireEvent.press(screen.getByRole('button', { name: 'Open' }));
  expect(open).toHaveBeenCalledWith(link);
});

test('Android’s back button closes a page that lies above its screen', async () => {
  const setIsVisible = jest.fn();
  await renderAs('maya', <WebviewModal isVisible setIsVisible={setIsVisible} link="https://example.org" />);
  // React Native reports Android's back button to an open `Modal` through `onRequestClose`.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(setIsVisible).toHaveBeenCalledWith(false);
});
