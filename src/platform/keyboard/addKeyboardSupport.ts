import { moveByKey } from '../arrow-keys/moveByKey';

const spaceRoles = ['radio', 'checkbox', 'switch', 'tab', 'menuitem', 'option', 'combobox', 'search'];
const selectorsByKey: Partial<Record<string, string>> = {
  Enter: ':not(a)[role=link]',
  ' ': spaceRoles.map((role) => `:not(input)[role=${role}]`).join(),
  ArrowDown: ':not(input)[role=combobox]',
  ArrowUp: ':not(input)[role=combobox]',
};

/**
 * react-native-web leaves Enter on a link to the browser, which only handles links with an address. It
 * handles Space only on buttons.
 */
function pressWithKeys(event: KeyboardEvent) {
  const { key, target } = event;
  const selector = selectorsByKey[key];
  if (!selector || !(target instanceof HTMLElement) || !target.matches(selector)) return;
  event.preventDefault();
  event.stopPropagation();
  target.click();
}

const choose = (choice: HTMLElement) => choice.click();

/** Arrow keys select each radio button that they reach. They only focus a tab, as it may have much to load. */
function moveInGroup(event: KeyboardEvent) {
  if (!(event.target instanceof Element)) return;
  const radios = event.target.closest('[role=radiogroup]');
  const tabs = event.target.closest('[role=tablist]');
  if (radios) moveByKey(event, radios, 'radio', choose);
  else if (tabs) moveByKey(event, tabs, 'tab');
}

export const hasKeyboardFocus = (target: unknown): target is HTMLElement =>
  target instanceof HTMLElement && target.matches(':focus-visible');

/**
 * The browser scrolls a focused element only to the edge of its list, where a bar may cover it. It doesn't
 * scroll an element that is partly visible.
 */
export function scrollClearOfBars(target: HTMLElement) {
  const { x, y, width, height } = target.getBoundingClientRect();
  const topElement = document.elementFromPoint(x + width / 2, y + height / 2);
  if (!topElement) target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  else if (!topElement.contains(target) && !target.parentElement?.contains(topElement))
    target.scrollIntoView({ block: 'center' });
}

function revealFocused({ target }: FocusEvent) {
  // A whole screen, which only code can focus, may still be covered by the one that is closing.
  if (hasKeyboardFocus(target) && target.tabIndex >= 0) scrollClearOfBars(target);
}

/** Longer than react-native-web's own delay after Enter. */
const ENTER_MS = 50;
let enterTarget: EventTarget | null = null;

function rememberEnter({ key, target }: KeyboardEvent) {
  if (key !== 'Enter') return;
  enterTarget = target;
  setTimeout(() => (enterTarget = null), ENTER_MS);
}

/** A page gets no event for an on-screen keyboard, which leaves it little more than half of the screen. */
const isKeyboardOnScreen = () => {
  const { height, scale } = visualViewport ?? { height: innerHeight, scale: 1 };
  return height * scale < 0.7 * screen.height;
};

const hideFromApp = (event: Event) => event.stopImmediatePropagation();

/**
 * Enter takes the focus from a field, which hides an on-screen keyboard. With a hardware keyboard, nothing would have the
 * focus, so the field gets it back. The app doesn't see this `focusin`, as it would clear the field's error.
 */
function stayInField({ target, relatedTarget }: FocusEvent) {
  if (
    !(target instanceof HTMLInputElement) ||
    target !== enterTarget ||
    relatedTarget ||
    isKeyboardOnScreen()
  )
    return;
  document.addEventListener('focusin', hideFromApp, true);
  target.focus({ preventScroll: true });
  document.removeEventListener('focusin', hideFromApp, true);
}

/** Adds the usual behaviour of keys that react-native-web lacks. Returns a function that removes it. */
export function addKeyboardSupport() {
  const listening = new AbortController();
  const { signal } = listening;
  document.addEventListener('keydown', pressWithKeys, { capture: true, signal });
  document.addEventListener('keydown', rememberEnter, { capture: true, signal });
  document.addEventListener('keydown', moveInGroup, { signal });
  document.addEventListener('focusin', revealFocused, { signal });
  document.addEventListener('focusout', stayInField, { signal });
  return () => listening.abort();
}
