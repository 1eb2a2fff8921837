const screens = new WeakSet<Element>();

/**
 * Moves the focus to a whole screen, which is focusable only until it loses the focus again. If it stayed focusable, a
 * press beside a button would focus it too, and arrow keys wouldn't scroll. Without a name, a screen reader would read
 * out the whole content.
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

/** A focused screen means that no element in it has the focus. */
export const isFocusLost = ({ activeElement, body } = document) =>
  !activeElement || activeElement === body || screens.has(activeElement);
