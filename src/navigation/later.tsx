import { createElement, use, type ComponentType } from 'react';

type LaterScreens = typeof import('./laterScreens');

let loading: Promise<LaterScreens> | undefined;
let loaded: LaterScreens | undefined;

/**
 * Loads the greater part of the app. It starts as soon as the first screen has shown, so that no
 * screen has to be loaded by the tap that opens it.
 */
export function loadLater() {
  loading ??= import('./laterScreens').then((screens) => (loaded = screens));
  return loading;
}

/** A component of the later part. It draws at once when that part is there. */
export function later<Name extends keyof LaterScreens>(name: Name): LaterScreens[Name] {
  const Later = (props: object) =>
    createElement((loaded ?? use(loadLater()))[name] as ComponentType, props);
  return Later as LaterScreens[Name];
}
