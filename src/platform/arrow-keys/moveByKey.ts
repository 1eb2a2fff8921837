const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Letters that follow each other faster than this belong to one word. */
const PAUSE_MS = 1000;
const typed = { text: '', at: 0 };

/** The next choice that begins with what is being typed, as in any menu of a computer. */
function findByText(choices: HTMLElement[], current: number, letter: string) {
  const isNew = Date.now() - typed.at > PAUSE_MS;
  typed.text = (isNew ? '' : typed.text) + letter.toLowerCase();
  typed.at = Date.now();
  // A word may still be about the choice that its first letters have found.
  const first = current + (typed.text.length > 1 ? 0 : 1);
  const inOrder = [...choices.slice(Math.max(first, 0)), ...choices.slice(0, Math.max(first, 0))];
  return inOrder.find((choice) => choice.textContent?.trim().toLowerCase().startsWith(typed.text));
}

/** Does what a key is to do in a list whose choices have this role. `onMove` is told which one has the focus then. */
export function moveByKey(
  event: KeyboardEvent,
  list: Element,
  role: string,
  onMove?: (choice: HTMLElement) => void,
) {
  const { key, target } = event;
  const step = steps[key];
  const isLetter =
    role === 'menuitem' && /^[^ ]$/.test(key) && !event.ctrlKey && !event.metaKey && !event.altKey;
  const choices = [
    ...list.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true], [aria-hidden=true] *)`),
  ];
  const current = choices.indexOf(target as HTMLElement);
  // A field among the choices needs the keys itself. From the list as a whole, the first or last choice comes next.
  if (!(step || isLetter) || (current < 0 && target !== list)) return;
  event.preventDefault();
  const next = step
    ? choices.at(current < 0 ? Math.min(step, 0) : (current + step) % choices.length)
    : findByText(choices, current, key);
  next?.focus();
  if (next) onMove?.(next);
}
