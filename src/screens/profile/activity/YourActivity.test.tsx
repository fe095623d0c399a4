import { fireEvent, screen } from '@testing-library/react-native';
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
  fireEvent.press(screen.getByText(/^Needed to vent in Raising/));
  expect(opened).toMatchObject([{ name: 'PostScreen' }]);
});
