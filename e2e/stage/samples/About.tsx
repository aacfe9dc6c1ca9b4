/*
 * Puts the account's About screen in a stack as its single route.
 */
import { About as AboutScreen } from '../../../src/account/support/About';
import { stackNavigator } from '../../../src/navigation/stackNavigator';

export const About = stackNavigator({ Home: 'plain' }, { screens: { Home: AboutScreen } });
