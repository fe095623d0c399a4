import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { analyticsActions } from '@/store/analytics/analytics';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { renderInApp } from '@test/app';
import { findLink, useLinkPreview } from './useLinkPreview';

test.each([
  ['See http://a.org/b. And (https://c.org/d)!', ['https://a.org/b', 'https://c.org/d']],
  ['https://a.org/L’été_(b)—so', ['https://a.org/L’été_(b)']],
  ['[https://a.org/b](https://a.org/b?c[]=1)', ['https://a.org/b', 'https://a.org/b?c[]=1']],
  ['https://www.exam', []],
  ['https://www.example.org', ['https://www.example.org']],
  ['ftp://a.org, a.org', []],
])('%s', (text, links) => expect(findLink(text)).toEqual(links));

test('a link waits for the space behind it; one that fails or is taken out makes room for the next', async () => {
  const useText = () => {
    const [text, setText] = useState('');
    const [isShown, setIsShown] = useState(true);
    return { ...useLinkPreview(text, isShown), setText, setIsShown };
  };
  const app = renderInApp(useText, ({ url }) => {
    if (url === 'https://bad.org') throw new Error('No preview');
    return { data: { urlPreview: { __typename: 'UrlPreview', url, title: null, description: null, image: null } } };
  });
  act(() => void app.store.dispatch(appLifecycleActions.setStatsigInited('user_id_only')));
  act(() => void app.store.dispatch(analyticsActions.overrideGate({ gate_name: 'feature_link_preview', value: 'on' })));
  const type = (text: string) => app.settle(() => app.current().setText(text));
  const link = 'https://a.org';
  for (let end = 1; end <= link.length; end++) await type(link.slice(0, end));
  expect(app.current().preview).toBeUndefined();
  await type(`${link} `);
  await waitFor(() => expect(app.current().preview?.url).toBe(link));
  await type(`${link} https://bad.org https://c.org `);
  await app.settle(() => app.current().remove());
  await waitFor(() => expect(app.current().preview?.url).toBe('https://c.org'));

  await type('Never mind');
  expect(app.current().preview?.url).toBe('https://c.org'); // its cross takes it out
  await app.settle(() => app.current().setIsShown(false));
  expect(app.current().preview).toBeUndefined();
});
