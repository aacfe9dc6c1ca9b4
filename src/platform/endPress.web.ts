/** A mouse presses whatever it leaves where it has found it, even if both have moved meanwhile. */
export function endPress() {
  const ignore = (click: Event) => click.stopPropagation();
  window.addEventListener('click', ignore, true);
  const stop = () => setTimeout(() => window.removeEventListener('click', ignore, true));
  window.addEventListener('pointerup', stop, { once: true });
}
