/*
 * Builds the outermost navigator from the root routes, handing it `Splash` and `AppIntro`
 * directly.
 */
import { AppIntro } from '../start/AppIntro';
import { Splash } from '../start/Splash';
import { rootRoutes } from './routes/root';
import { stackNavigator } from './stackNavigator';

export const MainStackNavigation = stackNavigator(rootRoutes, { screens: { Splash, AppIntro } });
