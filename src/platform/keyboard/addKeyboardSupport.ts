import { moveByKey } from '../arrow-keys/moveByKey';

const choices = ['radio', 'checkbox', 'switch', 'tab', 'menuitem', 'option', 'combobox', 'search'];
const pressedBy: Partial<Record<string, string>> = {
  Enter: ':not(a)[role=link]',
  ' ': choices.map((role) => `:not(input)[role=${role}]`).join(),
  ArrowDown: ':not(input)[role=combobox]',
  ArrowUp: ':not(input)[role=combobox]',
};

/**
 * react-native-web leaves Enter on a link to the browser, which knows only links with an address, and presses with Space
 * only what is a button.
 */
function pressWithKeys(event: KeyboardEvent) {
  const { key, target } = event;
  const pressed = pressedBy[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  event.stopPropagation();
  target.click();
}

const choose = (choice: HTMLElement) => choice.click();

/** Arrow keys go through radio buttons, choosing each, and through tabs, which may have much to load. */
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
 * Browsers scroll what the Tab key has reached to the edge of its list, and there a bar may lie over it. What can be seen
 * in part they leave where it is.
 */
export function scrollClearOfBars(target: HTMLElement) {
  const { x, y, width, height } = target.getBoundingClientRect();
  const seen = document.elementFromPoint(x + width / 2, y + height / 2);
  if (!seen) target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  else if (!seen.contains(target) && !target.parentElement?.contains(seen))
    target.scrollIntoView({ block: 'center' });
}

function follow({ target }: FocusEvent) {
  // A whole screen, which only code can focus, may still lie below the one that is closing.
  if (hasKeyboardFocus(target) && target.tabIndex >= 0) scrollClearOfBars(target);
}

/** Longer than react-native-web waits with what Enter does. */
const ENTER_MS = 50;
let entered: EventTarget | null = null;

function noteEnter({ key, target }: KeyboardEvent) {
  if (key !== 'Enter') return;
  entered = target;
  setTimeout(() => (entered = null), ENTER_MS);
}

/** A page isn't told. A keyboard on the glass leaves it little more than half of the screen. */
const isKeyboardOnScreen = () => {
  const { height, scale } = visualViewport ?? { height: innerHeight, scale: 1 };
  return height * scale < 0.7 * screen.height;
};

const keepQuiet = (event: Event) => event.stopImmediatePropagation();

/**
 * Enter takes the focus from a field, which puts a phone's keyboard away. With any other, people would be nowhere. The
 * app isn't told that they are back: it would take away what it has just said about the field.
 */
function stayInField({ target, relatedTarget }: FocusEvent) {
  if (!(target instanceof HTMLInputElement) || target !== entered || relatedTarget || isKeyboardOnScreen())
    return;
  document.addEventListener('focusin', keepQuiet, true);
  target.focus({ preventScroll: true });
  document.removeEventListener('focusin', keepQuiet, true);
}

/** Makes a page's keyboard do what people expect of it. Returns what ends that. */
export function addKeyboardSupport() {
  const listening = new AbortController();
  const { signal } = listening;
  document.addEventListener('keydown', pressWithKeys, { capture: true, signal });
  document.addEventListener('keydown', noteEnter, { capture: true, signal });
  document.addEventListener('keydown', moveInGroup, { signal });
  document.addEventListener('focusin', follow, { signal });
  document.addEventListener('focusout', stayInField, { signal });
  return () => listening.abort();
}
