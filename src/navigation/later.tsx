import { createElement, type ComponentType } from 'react';

import { heldValue } from '../core/heldValue';

type LaterPart = typeof import('./laterPart');
type FirstScreen = 'Splash' | 'AppIntro';

/** What a route can show: a screen, or a stack with screens of its own. */
export type ScreenName = keyof LaterPart | FirstScreen;

const laterPart = heldValue<LaterPart | undefined>(undefined);

/**
 * Loads the greater part of the app. It starts as soon as the first screen has shown, so that no
 * screen has to be loaded by the tap that opens it.
 */
export async function loadLater() {
  try {
    laterPart.set(await import('./laterPart'));
  } catch (error) {
    // Only a browser fetches this part, and its connection may come back.
    console.warn('later part:', error);
    setTimeout(loadLater, 2000);
  }
}

/** A component of the later part, which draws nothing until that part is there. */
export function later<Name extends keyof LaterPart>(name: Name): LaterPart[Name];
export function later(name: ScreenName): ComponentType;
export function later(name: ScreenName) {
  return function Later(props: object) {
    const part = laterPart.useValue() as Partial<Record<string, ComponentType>> | undefined;
    const component = part?.[name];
    return component ? createElement(component, props) : null;
  };
}
