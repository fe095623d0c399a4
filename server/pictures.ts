import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Answer } from './call';
import type { World } from './world';

const types: Record<string, string> = { svg: 'image/svg+xml', png: 'image/png' };

/** The app has these addresses built in: for groups without pictures, and for SVGs that phones can't draw. */
const standIns: [RegExp, string][] = [
  [/^\/community\/images\/.*_Groupcard\.svg$/, 'tweens_and_teens_tile.svg'],
  [/^\/community\/images\/.*_Thumbnail\.svg$/, 'tweens_and_teens_thumb.svg'],
  [/\/invalid_svg\.svg$/, 'invalid_svg.svg'],
];

export function pictureAt(path: string, { uploads }: World): Answer | undefined {
  const upload = uploads.get(path);
  if (upload) return { type: upload.type, body: upload.data };
  // The name may hold only word characters and one extension, so it cannot lead to another folder.
  const name = /^\/pictures\/(\w+\.(svg|png))$/.exec(path)?.[1] ?? standIns.find(([one]) => one.test(path))?.[1];
  if (!name) return;
  try {
    return { type: types[name.slice(-3)], body: readFileSync(join(__dirname, 'pictures', name)) };
  } catch {
    return { status: 404, body: { message: 'There is no such picture.' } };
  }
}
