import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PushNotifactionWebView } from './PushNotifactionWebView';

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

test.each([
  ['https://example.com/offers', true],
  ['http://example.com', true],
  ['javascript:alert(1)', false],
  ['file:///etc/hosts', false],
  ['kalvora://home', false],
])('a message may open %s: %s', (link, opens) => {
  const navigation = { setOptions: jest.fn(), goBack: jest.fn() };
  const screenProps = { navigation, route: { params: { link } } };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <PushNotifactionWebView
        {...(screenProps as unknown as ComponentProps<typeof PushNotifactionWebView>)}
      />
    </SafeAreaProvider>,
  );
  expect(document.querySelector('iframe')?.src).toBe(opens ? new URL(link).href : undefined);
});
