import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { openInPhoneFrame } from './phoneFrame.web';

/** React Native's controls know the space bar on buttons only. */
function pressWithSpaceBar(event: KeyboardEvent) {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !control.matches('[role=radio], [role=checkbox], [role=switch]')) return;
  event.preventDefault();
  control.click();
}

/** In the browser nothing starts the registered root by itself. */
export function registerApp(name: string, App: ComponentType) {
  const rootTag = document.getElementById('root')!;
  if (openInPhoneFrame(rootTag)) return;
  document.addEventListener('keydown', pressWithSpaceBar);
  AppRegistry.registerComponent(name, () => App);
  AppRegistry.runApplication(name, { rootTag });
}
