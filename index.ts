/*
 * Sets the Tabby key from the build's settings, then registers App as the root component under the
 * configured name.
 */
import 'expo';

import { App } from './src/App';
import { AppNameConfig } from './src/core/AppConstants';
import { buildSettings } from './src/core/buildSettings';
import { registerApp } from './src/platform/registerApp';
import { setTabbyKey } from './src/platform/tabby';

setTabbyKey(buildSettings.tabbyPublicKey);
registerApp(AppNameConfig.name, App);
