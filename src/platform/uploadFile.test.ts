import { uploadFile } from './uploadFile';

const start = [0xff, 0xd8, 0xff, 0xe0, 0, 3, 7];
const pixels = [0xff, 0xda, 0, 2, 0xff, 0xe1, 0, 4, 5, 5];
const jpeg = [...start, 0xff, 0xe1, 0, 4, 5, 5, ...pixels];
const png = [0x89, 0x50, 0x4e, 0x47, 0xff, 0xe1, 0, 4, 5, 5];

let mockBytes: number[];
jest.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => Uint8Array.from(mockBytes);
  },
}));

test.each([
  ['a JPEG goes out without the place where it was taken', jpeg, [...start, 0xff, 0xe1, 0, 4, 0, 0, ...pixels]],
  ['a PNG goes out as it is', png, png],
])('%s', async (_, picked, sent) => {
  mockBytes = picked;
  const file = (await uploadFile({ path: 'a.jpg', name: 'a.jpg' })) as { bytes: () => Promise<Uint8Array> };
  expect([...(await file.bytes())]).toEqual(sent);
});
