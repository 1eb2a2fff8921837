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

function follow({ target }: FocusEvent) {
  // A whole screen, which only code can focus, may still lie below the one that is closing.
  if (wasReachedByKeys(target) && target.tabIndex >= 0) bringOutFromUnderBars(target);
}

/** Makes a page's keyboard do what people expect of it. Returns what ends that. */
export function helpKeys() {
  document.addEventListener('keydown', pressWithKeys, true);
  document.addEventListener('focusin', follow);
  return () => {
    document.removeEventListener('keydown', pressWithKeys, true);
    document.removeEventListener('focusin', follow);
  };
}
