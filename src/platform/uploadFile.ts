import { File } from 'expo-file-system';

type Picked = { path: string; mime?: string; name: string };

// What marks two parts of a JPEG.
const EXIF = 0xe1;
const PIXELS = 0xda;

/** Blanks what a JPEG tells of its making, such as the place. Android's picker copies it into the cropped picture. */
function blankExif(bytes: Uint8Array) {
  let at = 2;
  while (bytes[at] === 0xff && bytes[at + 1] !== PIXELS) {
    const end = at + 2 + bytes[at + 2]! * 256 + bytes[at + 3]!;
    if (bytes[at + 1] === EXIF) bytes.fill(0, at + 4, end);
    at = end;
  }
  return bytes;
}

/** A picked file in the form that `fetch` sends: Expo's reads it by `bytes`, and refuses React Native's `{ uri }`. */
export const uploadFile = async ({ path, mime, name }: Picked): Promise<unknown> => ({
  name,
  type: mime,
  bytes: async () => blankExif(await new File(path).bytes()),
});
