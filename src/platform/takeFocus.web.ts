import type { View } from 'react-native';

let layers: HTMLElement[] = [];
let hidden: Element[] = [];

/**
 * Gives a layer the focus, and takes what lies behind it from keyboard and screen reader. The returned
 * function gives both back.
 */
export function takeFocus(view: View) {
  const layer = view as unknown as HTMLElement;
  const opener = document.activeElement as HTMLElement | null;
  hideBehind([...layers, layer]);
  layer.tabIndex = -1;
  layer.style.outline = 'none';
  layer.focus({ preventScroll: true });

  return () => {
    const { activeElement } = document;
    const isLost = activeElement === document.body || layer.contains(activeElement);
    hideBehind(layers.filter((other) => other !== layer));
    if (isLost) opener?.focus({ preventScroll: true });
  };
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
