import { File } from 'expo-file-system';

type Picked = { path: string; mime?: string; name: string };

/** A picked file in the form that `fetch` sends: Expo's reads it by `bytes`, and refuses React Native's `{ uri }`. */
export const uploadFile = async ({ path, mime, name }: Picked): Promise<unknown> => ({
  name,
  type: mime,
  bytes: () => new File(path).bytes(),
});
