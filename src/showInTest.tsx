/*
 * The helpers share `openPage`, which stores the session and then builds a mocked navigation, a
 * route and a wrapper of context providers. Each helper renders inside that wrapper and returns
 * the result of Testing Library together with `navigation`, so that a test can check which of its
 * functions were called. The session has to be stored before the render, so that the first render
 * already sees the right viewer.
 */
import {
  NavigationContext,
  NavigationRouteContext,
  PreventRemoveContext,
} from '@react-navigation/native';
import { render, renderHook } from '@testing-library/react';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { UserRecord } from './auth/records';
import { keepSession } from './auth/session';
import type { Routes, ScreenProps } from './core/routing/routes';

// Tests show a screen, a part of one or a hook on an open page of the app. The `navigation` of that page
// leads nowhere, it only tells what was called.

interface Viewer {
  /** Who is signed in; without them a guest looks at the page. */
  customer?: UserRecord;
}

/**
 * `params` may be left out, but then `route.params` is undefined, and a screen that destructures
 * it throws.
 */
export function showScreen<Name extends keyof Routes>(
  Screen: ComponentType<ScreenProps<Name>>,
  { params, ...viewer }: Viewer & { params?: Routes[Name] } = {},
) {
  const { navigation, route, wrapper } = openPage(viewer, params);
  // The cast is needed because the mock has only some of the members that the real navigation type
  // asks for.
  const props = { navigation, route } as unknown as ScreenProps<Name>;
  return { navigation, ...render(<Screen {...props} />, { wrapper }) };
}

export function show(part: ReactNode, viewer: Viewer = {}) {
  const { navigation, wrapper } = openPage(viewer);
  return { navigation, ...render(part, { wrapper }) };
}

export function showHook<Result>(hook: () => Result, viewer: Viewer = {}) {
  const { navigation, wrapper } = openPage(viewer);
  return { navigation, ...renderHook(hook, { wrapper }) };
}

function openPage({ customer }: Viewer, params?: object) {
  // Written for a guest too, so that the customer of an earlier test doesn't stay signed in.
  keepSession({ user: customer, token: customer ? 'a token' : '' });
  const route = { key: 'page', name: 'Page', params };
  // The mocks are made anew for each opening, so calls don't add up across tests. The state knows
  // just the one route `Page`; code that looks there for `TabNavigation` finds none.
  const navigation = {
    navigate: jest.fn(),
    push: jest.fn(),
    replace: jest.fn(),
    pop: jest.fn(),
    popToTop: jest.fn(),
    goBack: jest.fn(),
    reset: jest.fn(),
    dispatch: jest.fn(),
    setOptions: jest.fn(),
    setParams: jest.fn(),
    isFocused: jest.fn(() => true),
    addListener: jest.fn(() => () => {}),
    getParent: jest.fn(),
    getState: jest.fn(() => ({ index: 0, routes: [route], routeNames: [route.name] })),
  };
  // These contexts stand in for a navigator, so hooks such as `useNavigation` find a value without
  // one being mounted.
  const wrapper = ({ children }: PropsWithChildren) => (
    <SafeAreaProvider>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={route}>
          <PreventRemoveContext value={freeToLeave}>{children}</PreventRemoveContext>
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaProvider>
  );
  return { navigation, route, wrapper };
}

/**
 * No route is held back, and the two functions do nothing. It can stand below `openPage` because
 * it is read only when the wrapper renders.
 */
const freeToLeave = { preventedRoutes: {}, setPreventRemove() {}, notifyPreventRemove() {} };
