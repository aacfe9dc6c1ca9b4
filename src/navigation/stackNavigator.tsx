/*
 * Turns a route table into a component that renders a native stack. The rows are resolved to
 * components and header options once, when stackNavigator is called, and the component only maps
 * them to screens. Each page is wrapped in a Boundary that puts PageFailed in its place if it
 * fails. Call stackNavigator at module level: inside a render it would make a new component type
 * each time, and the stack would lose its history.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useState, type ComponentType } from 'react';

import { Boundary } from '../components/Boundary';
import { CoverInFront } from './CoverInFront';
import { later, type ScreenName } from './later';
import { returningRouter } from './returningRouter';
import type { HeaderLook, RouteTable } from './routes/RouteTable';

/**
 * A screen given here is used directly; the others go through later().
 */
interface StackOptions {
  /** Screens that need not wait for the later part of the app. */
  screens?: Partial<Record<ScreenName, ComponentType<never>>>;
}

/** The stack of a route table. */
export function stackNavigator(
  table: RouteTable,
  { screens = {} }: StackOptions = {},
): ComponentType {
  const Stack = createNativeStackNavigator();

  // The order of the table is kept, which makes its first row the initial route. ProductList:
  // 'soft' opens the screen ProductList under a soft header, while the object row of Menu opens
  // EmptyPage under the name Menu.
  const routes = Object.entries(table).map(([name, row]) => {
    const { screen, header } = typeof row === 'string' ? { screen: name, header: row } : row;
    return {
      name,
      component: (screens[screen as ScreenName] ?? later(screen as ScreenName)) as ComponentType,
      options: headerOptions(header),
    };
  });

  return function StackNavigation() {
    // The initializer runs once for each mounted stack, so each has a router of its own that stays
    // the same across renders.
    const [{ router, whileOpen }] = useState(returningRouter);
    useEffect(whileOpen, [whileOpen]);

    return (
      <Stack.Navigator
        // Any release of the library may change this: navigation.test.tsx tells.
        UNSTABLE_router={router}
        screenLayout={({ children, navigation, route }) => (
          <Boundary
            subject={route.params}
            failed={(retry) => (
              <PageFailed
                onRetry={retry}
                onBack={navigation.canGoBack() ? navigation.goBack : undefined}
              />
            )}
          >
            {children}
            <CoverInFront />
          </Boundary>
        )}
      >
        {routes.map(({ name, component, options }) => (
          <Stack.Screen key={name} name={name} component={component} options={options} />
        ))}
      </Stack.Navigator>
    );
  };
}

const StackHeader = later('StackHeader');
const PageFailed = later('PageFailed');

/** Screens set the title; without one the header has none. */
function headerOptions(look: HeaderLook): NativeStackNavigationOptions {
  if (look === 'hidden') return { headerShown: false };
  // A transparent modal leaves the page below it visible.
  if (look === 'over') {
    return { headerShown: false, presentation: 'transparentModal', animation: 'fade' };
  }
  return { title: '', header: (header) => <StackHeader look={look} {...header} /> };
}
