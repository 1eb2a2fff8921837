const screens = new WeakSet<Element>();

/**
 * Gives the focus to a whole screen, but only for the moment: a press beside a button would put it here too, and arrow
 * keys would scroll nothing. Without a name, a screen reader would read out everything.
 */
export function focusScreen(element: HTMLElement, name: string) {
  screens.add(element);
  const attributes = { role: 'group', 'aria-label': name, tabindex: '-1' };
  const listening = new AbortController();
  const release = () => {
    Object.keys(attributes).forEach((attribute) => element.removeAttribute(attribute));
    listening.abort();
  };
  Object.entries(attributes).forEach(([attribute, value]) => element.setAttribute(attribute, value));
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  if (document.activeElement !== element) return release();
  element.addEventListener('blur', release, listening);
  element.addEventListener('pointerdown', release, listening);
}

/** A whole screen has the focus when nothing in it does. */
export const isFocusLost = ({ activeElement, body } = document) =>
  !activeElement || activeElement === body || screens.has(activeElement);
