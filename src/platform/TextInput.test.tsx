import { screen } from '@testing-library/react-native';
import { renderAs } from '@test/app';
import { TextInput } from './TextInput';

test('a field takes no changes once its text was sent; a text that is too long can be made shorter', async () => {
  const write = jest.fn();
  const { navigation, settle } = await renderAs(
    'maya',
    <>
      <TextInput testID="open" value="by teh" maxLength={5} onChangeText={write} />
      <TextInput testID="locked" readOnly onChangeText={write} />
      <TextInput testID="kept" value="by teh" isKept onChangeText={write} />
    </>,
    { Sent: () => null },
  );
  const field = (id: string) => screen.getByTestId(id, { includeHiddenElements: true }).props;
  expect(field('open').maxLength).toBe(6);
  field('locked').onChangeText('by the');
  expect(write).not.toHaveBeenCalled();
  field('open').onChangeText('by the');
  expect(write).toHaveBeenCalledTimes(1);
  await settle(() => navigation.navigate('Sent'));
  field('open').onChangeText('by then');
  expect(write).toHaveBeenCalledTimes(1);
  field('kept').onChangeText('by the');
  expect(write).toHaveBeenCalledTimes(2);
});
