import { createElement, type ComponentType } from 'react';

import { heldValue } from '../core/heldValue';

type LaterScreens = typeof import('./laterScreens');

const laterScreens = heldValue<LaterScreens | undefined>(undefined);

/**
 * Loads the greater part of the app. It starts as soon as the first screen has shown, so that no
 * screen has to be loaded by the tap that opens it.
 */
export async function loadLater() {
  try {
    laterScreens.set(await import('./laterScreens'));
  } catch (error) {
    // Only a browser fetches this part, and its connection may come back.
    console.warn('later screens:', error);
    setTimeout(loadLater, 2000);
  }
}

/** A component of the later part, which draws nothing until that part is there. */
export function later<Name extends keyof LaterScreens>(name: Name) {
  function Later(props: object) {
    const screens = laterScreens.useValue();
    return screens ? createElement(screens[name] as ComponentType, props) : null;
  }
  return Later as LaterScreens[Name];
}
