import { request } from 'node:http';
import { Readable } from 'node:stream';
import { SharedObject } from './modules';
import type { Answers, RunningApp } from './running';

/** The connection, requests over it, and the browser that opens for a social sign-in. */
export function imitateNetwork(app: RunningApp) {
  const { host, port, memory, settings } = app;
  /** As in the stores: the app sends to each service's own address. The local server answers for them all. */
  const hasServices = !settings.localPort;
  /** To whom the app has sent. */
  const hosts = new Set<string>();
  const connection = () => ({ type: memory.isOffline ? 'none' : 'wifi', isConnected: !memory.isOffline, details: {} });

  const send = (address: string, { method, headers }: any, body?: Uint8Array) =>
    new Promise<Response>((resolve, reject) => {
      if (memory.isOffline) return reject(new Error('offline'));
      const { hostname, host: named, pathname, search } = new URL(address);
      hosts.add(hostname);
      if (hostname !== host && !hasServices) {
        app.tell(`leaves this machine: ${address}`);
        return reject(new Error('offline'));
      }
      // Node doesn't resolve names below localhost. Without `accept-encoding` there is nothing to unpack.
      const { 'accept-encoding': _, ...sent } = Object.fromEntries(
        headers.map(([name, value]: string[]) => [name!.toLowerCase(), value]),
      );
      const going = request({
        host: 'localhost',
        port,
        method,
        path: pathname + search,
        headers: { ...sent, host: hasServices ? `${host}:${port}` : named },
      });
      going.on('error', reject).on('response', (answer) => {
        const { statusCode: status, statusMessage: statusText } = answer;
        const content = [204, 304].includes(status!) ? null : (Readable.toWeb(answer) as ReadableStream);
        resolve(new Response(content, { status, statusText, headers: answer.headers as Record<string, string> }));
      });
      going.end(body ?? undefined);
    });

  // `fetch` on phones is Expo's, which is another one than React Native's own and the browsers'. It is made of these two.
  class NativeResponse extends SharedObject {
    answer?: Response;
    status = -1;
    statusText = '';
    url = '';
    _rawHeaders: string[][] = [];
    startStreaming = async () => new Uint8Array(await this.arrayBuffer());
    arrayBuffer() {
      return this.answer!.arrayBuffer();
    }
    text() {
      return this.answer!.text();
    }
  }
  class NativeRequest extends SharedObject {
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(url: string, settings: object, body?: Uint8Array) {
      app.busy++;
      try {
        const answer = await send(url, settings, body);
        const { status, statusText, headers } = answer;
        Object.assign(this.response, { answer, status, statusText, url, _rawHeaders: [...headers] });
      } finally {
        app.busy--;
      }
    }
    cancel() {}
  }

  /** Where the identity provider's page leads after "Continue". */
  const leavePage = async (address: string) => {
    const page = await (await send(address, { method: 'GET', headers: [] })).text();
    return /href="([^"]+)">Continue/.exec(page)![1]!.replaceAll('&amp;', '&');
  };

  const answers: Answers = {
    'ExpoFetchModule.NativeRequest': NativeRequest,
    'ExpoFetchModule.NativeResponse': NativeResponse,
    'RNCNetInfo.getCurrentState': async () => connection(),
    // iOS returns the page's last address, Android opens the app by it.
    'ExpoWebBrowser.openAuthSessionAsync': async (address: string) => ({
      type: 'success',
      url: await leavePage(address),
    }),
    'ExpoWebBrowser.openBrowserAsync': async (address: string) => {
      void leavePage(address).then((url) => app.soon(() => app.emit('url', { url }), 300));
      return { type: 'opened' };
    },
  };
  const setOffline = (isOffline: boolean) => {
    memory.isOffline = isOffline;
    app.emit('netInfo.networkStatusDidChange', connection());
  };
  return { answers, hosts, setOffline };
}
