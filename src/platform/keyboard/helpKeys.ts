const choices = ['radio', 'checkbox', 'switch', 'tab', 'menuitem', 'option', 'combobox', 'search'];
const pressedBy: Partial<Record<string, string>> = {
  Enter: ':not(a)[role=link]',
  ' ': choices.map((role) => `:not(input)[role=${role}]`).join(),
};

/**
 * react-native-web leaves Enter on a link to the browser, which knows only links with an address, and presses with Space
 * only what is a button.
 */
function pressWithKeys(event: KeyboardEvent) {
  const { key, target, repeat } = event;
  const pressed = pressedBy[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) target.click();
}

export const wasReachedByKeys = (target: unknown): target is HTMLElement =>
  target instanceof HTMLElement && target.matches(':focus-visible');

/** Browsers scroll what the Tab key has reached to the edge of its list, and there a bar may lie over it. */
function bringOutFromUnderBars(target: HTMLElement) {
  const { x, y, width, height } = target.getBoundingClientRect();
  const seen = document.elementFromPoint(x + width / 2, y + height / 2);
  const isCovered = seen && !seen.contains(target) && !target.parentElement?.contains(seen);
  if (isCovered) target.scrollIntoView({ block: 'center' });
}

const PAUSE_MS = 100;

let last: HTMLElement | undefined;

function follow({ target }: FocusEvent) {
  // A whole screen, which only code can focus, may still lie below the one that is closing.
  last = wasReachedByKeys(target) && target.tabIndex >= 0 ? target : undefined;
  if (last) bringOutFromUnderBars(last);
}

interface Place {
  parent: Node;
  next: Node | null;
}

/** Where something was. What stood behind it may have been removed as well. */
function findPlace(removed: Node, changes: readonly MutationRecord[]): Place | undefined {
  const change = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(removed)));
  if (!change) return undefined;
  const { target, nextSibling } = change;
  if (!nextSibling || nextSibling.isConnected) return { parent: target, next: nextSibling };
  return findPlace(nextSibling, changes.slice(changes.indexOf(change) + 1)) ?? { parent: target, next: null };
}

/** Gives the focus to the first stop of the Tab key from there on. */
function focusFrom({ parent, next }: Place) {
  const rest = document.createRange();
  if (next?.isConnected) rest.setStartBefore(next);
  else rest.setStart(parent, parent.childNodes.length);
  for (const stop of document.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea')) {
    if (rest.comparePoint(stop, 0) > 0) stop.focus();
    if (document.activeElement === stop) return;
  }
}

/** Waits until what closes has given the focus back, and what covers the place is gone. */
const moveOn = (place: Place) =>
  setTimeout(() => {
    if (document.activeElement !== document.body || !place.parent.isConnected) return;
    if (place.parent.parentElement?.closest('[inert]')) moveOn(place);
    else focusFrom(place);
  }, PAUSE_MS);

/** Who takes a line out of a list goes on with the next: a browser would leave nothing focused. */
function replaceRemoved(changes: MutationRecord[]) {
  if (!last || last.isConnected) return;
  const place = findPlace(last, changes);
  last = undefined;
  if (place) moveOn(place);
}

/** Makes a page's keyboard do what people expect of it. Returns what ends that. */
export function helpKeys() {
  const removals = new MutationObserver(replaceRemoved);
  removals.observe(document.body, { childList: true, subtree: true });
  document.addEventListener('keydown', pressWithKeys, true);
  document.addEventListener('focusin', follow);
  return () => {
    removals.disconnect();
    document.removeEventListener('keydown', pressWithKeys, true);
    document.removeEventListener('focusin', follow);
  };
}
