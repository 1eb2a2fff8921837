const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Letters with shorter pauses between them belong to one word. */
const MAX_PAUSE_MS = 1000;
const typed = { text: '', at: 0 };

/** Finds the next choice that starts with the typed letters, as in a desktop menu. */
function findByText(choices: HTMLElement[], current: number, letter: string) {
  const isNew = Date.now() - typed.at > MAX_PAUSE_MS;
  typed.text = (isNew ? '' : typed.text) + letter.toLowerCase();
  typed.at = Date.now();
  // From the second letter on, the current choice may still match.
  const first = current + (typed.text.length > 1 ? 0 : 1);
  const candidates = [...choices.slice(Math.max(first, 0)), ...choices.slice(0, Math.max(first, 0))];
  return candidates.find((choice) => choice.textContent?.trim().toLowerCase().startsWith(typed.text));
}

/**
 * Handles a key in a list. Arrow keys move the focus between the choices with this role; in a menu, letters do so too.
 * `onMove` is called with the newly focused choice.
 */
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
  // A text field among the choices keeps its keys. If the list itself has the focus, the first or last choice comes next.
  if (!(step || isLetter) || (current < 0 && target !== list)) return;
  event.preventDefault();
  const next = step
    ? choices.at(current < 0 ? Math.min(step, 0) : (current + step) % choices.length)
    : findByText(choices, current, key);
  next?.focus();
  if (next) onMove?.(next);
}
