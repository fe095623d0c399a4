// One start of a phone bundle, for scripts/measure.mts.
import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { startApp, walk, type Linked } from './phones/native';

export type PhoneStart = {
  linked: Omit<Linked, 'script'>;
  bundle: string;
  port: string;
  credentials: string;
};

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

process.once('message', async ({ linked, bundle, port, credentials }: PhoneStart) => {
  const script = new Script(readFileSync(bundle, 'utf8'), { filename: bundle });
  new Response(); // Node loads what it needs for answers, as phones have long done
  const [begun, usage] = [performance.now(), process.cpuUsage()];
  const app = startApp({ ...linked, script }, { host: '127.0.0.1', port });
  app.secrets.set('auth_credentials_v4', credentials); // before the app reads them
  for (let seen; !seen?.some(({ props }) => props.testID === 'post-card'); seen = walk(app.nodes())) await pause(1);
  const { user, system } = process.cpuUsage(usage);
  process.send!({ 'first post ms': performance.now() - begun, 'processor ms': (user + system) / 1000 }, () =>
    process.exit(),
  );
});
