import { createServer } from 'node:net';

/**
 * What the walks open: how it is built, into the folder that follows, and the settings that it needs. Those of a
 * developer's own .env stay out.
 */
export const builds = {
  browser: {
    command: 'expo export --platform web --output-dir',
    settings: { EXPO_NO_DOTENV: '1', LOCAL_PORT: '4000', STORIES: '1' },
  },
  // In a form that can run here.
  phones: {
    command: 'expo export --platform android --platform ios --no-bytecode --no-minify --output-dir',
    settings: { EXPO_NO_DOTENV: '1', LOCAL_PORT: '' },
  },
};

/** A port for a run of its own, since several may share this folder. */
export const findPort = () =>
  new Promise((found) => {
    const probe = createServer().listen(0, () => {
      const { port } = probe.address();
      probe.close(() => found(port));
    });
  });
