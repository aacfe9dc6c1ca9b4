/*
 * Only registers the root component; the phone's native side runs it by name.
 */
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

export function registerApp(name: string, App: ComponentType) {
  AppRegistry.registerComponent(name, () => App);
}
