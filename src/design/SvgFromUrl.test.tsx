/*
 * Runs `useSvg` with a real reducer and a mocked `fetch`, then compares what the hook returns with
 * what the store keeps.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { svgReducer } from '@/store/svg/svg';
import { useSvg } from './SvgFromUrl';

const drawing = '<svg><path d="M0 0h9"/></svg>';
const standIn = '<svg><circle r="4"/></svg>';
const styled = '<svg><style type="text/css">path{fill:red}</style></svg>';

/**
 * Only `address` gets the given answer; any other address gets the circle, which shows that a
 * second file was asked for.
 */
const load = async (address: string, answer: () => Response) => {
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url) => (url === address ? answer() : new Response(standIn)));
  const store = configureStore({ reducer: { svg: svgReducer } });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useSvg(address), { wrapper });
  // Loading ends after a failure as well, so this wait also serves the cases that expect nothing.
  await waitFor(() => expect(result.current.svgLoading).toBe(false));
  // Counted before `mockRestore`, which clears the recorded calls.
  const requests = fetched.mock.calls.length;
  fetched.mockRestore();
  return { shown: result.current.svgXml, stored: store.getState().svg[address], requests };
};

// The style sheet case expects the circle under the address first asked for, not under that of the
// replacement.
test.each([
  ['a drawing', drawing, 200, drawing],
  ['a drawing that needs a style sheet', styled, 200, standIn],
  ['an error', drawing, 500, undefined],
  ['a page', '<html></html>', 200, undefined],
])('%s', async (_, body, status, expected) => {
  const { shown, stored } = await load('https://example.org/hero', () => new Response(body, { status }));
  expect([shown, stored]).toEqual([expected, expected]);
});

test('a drawing inside its address needs no request', async () => {
  const { shown, requests } = await load(`data:image/svg+xml;base64,${btoa(drawing)}`, () => new Response());
  expect([shown, requests]).toEqual([drawing, 0]);
});
