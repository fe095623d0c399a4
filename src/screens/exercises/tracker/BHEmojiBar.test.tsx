import { screen } from '@testing-library/react-native';
import { renderAs } from '@test/app';
import { BHEmojiBar } from './BHEmojiBar';

const answers = ['MISPLACED', 'SCHOOL', 'MORNING', 'TEACHER', 'SIBLING', 'HOMEWORK', 'CROWDS'];

test.each([
  [5, 5, undefined],
  [6, 6, undefined],
  [7, 5, '+ 2 more'],
])('%i answers show %i drawings', async (given, drawn, more) => {
  await renderAs('maya', <BHEmojiBar emojis={answers.slice(0, given)} />);
  expect(screen.getByLabelText(/^Your answers: Misplaced something/).children).toHaveLength(drawn + (more ? 1 : 0));
  expect(screen.queryByText(/more$/)?.props.children).toBe(more);
});
