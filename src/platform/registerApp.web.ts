import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { openInPhoneFrame } from './phoneFrame.web';

/** In the browser nothing starts the registered root by itself. */
export function registerApp(name: string, App: ComponentType) {
  const rootTag = document.getElementById('root')!;
  if (openInPhoneFrame(rootTag)) return;
  AppRegistry.registerComponent(name, () => App);
  AppRegistry.runApplication(name, { rootTag });
}
