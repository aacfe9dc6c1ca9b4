import type { View } from 'react-native';

let layers: HTMLElement[] = [];
let hidden: Element[] = [];

/**
 * Gives a layer the focus, and takes what lies behind it from keyboard and screen reader. The returned
 * function gives both back.
 */
export function takeFocus(view: View, _label?: string) {
  const layer = view as unknown as HTMLElement;
  const opener = withAllAround(document.activeElement);
  hideBehind([...layers, layer]);
  focusArea(layer);

  return () => {
    const { activeElement } = document;
    const isLost = activeElement === document.body || layer.contains(activeElement);
    hideBehind(layers.filter((other) => other !== layer));
    if (isLost) giveBackTo(opener);
  };
}

/** What was done in the layer may have taken its opener away. Then the next key goes on where that was. */
function giveBackTo([opener, ...around]: HTMLElement[]) {
  if (opener?.isConnected) return opener.focus({ preventScroll: true });
  const left = around.find(({ isConnected }) => isConnected);
  if (left && left !== document.body) focusArea(left);
}

/** The element and those that it stands in, from the inside out. */
function withAllAround(element: Element | null): HTMLElement[] {
  return element ? [element as HTMLElement, ...withAllAround(element.parentElement)] : [];
}

function focusArea(area: HTMLElement) {
  area.tabIndex = -1;
  area.style.outline = 'none';
  area.focus({ preventScroll: true });
}

function hideBehind(open: HTMLElement[]) {
  layers = open;
  for (const element of hidden) {
    element.removeAttribute('inert');
    element.removeAttribute('aria-hidden');
  }
  // What is hidden for a reason of its own stays so.
  hidden = open.flatMap(drawnBefore).filter((element) => !element.hasAttribute('aria-hidden'));
  for (const element of hidden) {
    element.setAttribute('inert', '');
    // Said again for tools that don't know the other.
    element.setAttribute('aria-hidden', 'true');
  }
}

/** What comes later, such as messages, lies above the layer. */
function drawnBefore(layer: Element) {
  const elements: Element[] = [];
  for (
    let part: Element | null = layer;
    part && part !== document.body;
    part = part.parentElement
  ) {
    let before = part.previousElementSibling;
    for (; before; before = before.previousElementSibling) elements.push(before);
  }
  return elements;
}
