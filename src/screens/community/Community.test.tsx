import { screen } from '@testing-library/react-native';
import { control, renderAs } from '@test/app';
import { CommunityScreen } from './CommunityScreen';

test('a part of the feed that failed says so in its own place, and the others stay', async () => {
  await control('rules', { operation: 'NewAtMirravel', error: 'Later' });
  await renderAs('maya', <CommunityScreen />);
  await screen.findByText('Error with section newAtMirravelFeed');
  await screen.findByText('Browse by topic');
});
