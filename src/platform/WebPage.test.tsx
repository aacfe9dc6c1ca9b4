/*
 * Checks what the phone's web page requests each time the system ends its process. A mocked web
 * view records its props, and the test calls the handlers in them by hand.
 */
import { act, render } from '@testing-library/react';
import { useState } from 'react';
import type { WebViewProps } from 'react-native-webview';

// The phone's own module.
const { WebPage } = jest.requireActual<typeof import('./WebPage')>('./WebPage.tsx');

const mockOpened: WebViewProps[] = [];
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

function MockWebView(page: WebViewProps) {
  // The initialiser runs once per mount, so only a view with a new key is recorded, not a mere
  // rerender.
  useState(() => mockOpened.push(page));
  return null;
}

test('a payment that the system has ended goes on where the customer was, without the token', () => {
  const start = 'https://kalvora.example/pay/7';
  const bank = 'https://bank.example/confirm';
  render(<WebPage address={start} authorization="a token" />);
  const end = (url?: string) =>
    act(() => {
      const { onLoad, onContentProcessDidTerminate } = mockOpened.at(-1)!;
      if (url) onLoad?.({ nativeEvent: { url } } as never);
      onContentProcessDidTerminate?.({} as never);
    });

  // Nothing has loaded yet, so the start address is requested again, with its header.
  end();
  end(bank);
  const first = { uri: start, headers: { Authorization: 'a token' } };
  expect(mockOpened.map(({ source }) => source)).toEqual([first, first, { uri: bank }]);
});
