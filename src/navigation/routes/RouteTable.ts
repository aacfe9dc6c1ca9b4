import type { Routes } from '../../core/routing/routes';
import type { ScreenName } from '../later';

/** How the bar above a screen looks; StackHeader draws them. */
export type BarLook =
  | 'plain'
  /** In the colour of the page below it. */
  | 'soft'
  | 'low'
  | 'primary'
  /** Without the line below it. */
  | 'primaryBar'
  /** In the colour of the section. */
  | 'palette';

export type HeaderLook =
  | BarLook
  | 'hidden'
  /** Without a bar, the screen stands over the page that has opened it. */
  | 'over';

type RouteName = keyof Routes;

/**
 * The routes of one stack in their order, each with its header look. The first one is open when the
 * stack is. A route shows the screen or the stack of its own name, unless it names another.
 */
export type RouteTable = {
  readonly [Name in RouteName]?:
    (Name extends ScreenName ? HeaderLook : never) | { screen: ScreenName; header: HeaderLook };
};
