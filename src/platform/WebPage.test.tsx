import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import type { WebViewProps } from 'react-native-webview';

// The phone's own module.
const { WebPage } = jest.requireActual<typeof import('./WebPage')>('./WebPage.tsx');

let mockPage: WebViewProps;
const mockOpened = jest.fn();
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

function MockWebView(props: WebViewProps) {
  mockPage = props;
  useEffect(() => mockOpened(props.source), []);
  return null;
}

test('a payment that the system has ended goes on where the customer was, without the token', () => {
  const start = 'https://kalvora.example/pay/7';
  const bank = 'https://bank.example/confirm';
  render(<WebPage address={start} authorization="a token" />);
  const first = { uri: start, headers: { Authorization: 'a token' } };
  const end = (url?: string) =>
    act(() => {
      if (url) mockPage.onLoad?.({ nativeEvent: { url } } as never);
      mockPage.onContentProcessDidTerminate?.({} as never);
    });

  end();
  end(bank);
  expect(mockOpened.mock.calls).toEqual([[first], [first], [{ uri: bank }]]);
});
