import { ignoreSecondTap } from '../press/doubleTap';

/**
 * Shows a `<dialog>` above everything. A press beside it calls it off, and so do Escape and the browser's back button,
 * which comes as Escape; whatever lies below hears nothing of them. Returns what closes it.
 */
export function openModalDialog(dialog: HTMLDialogElement, onCallOff: () => void): () => void {
  const handleKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopImmediatePropagation();
    // The whole app answers to the key's release.
    if (event.type === 'keyup') onCallOff();
  };
  const handlePress = (event: MouseEvent) => {
    // What is around the dialog counts as the dialog itself.
    if (event.target === dialog) onCallOff();
  };
  const listening = new AbortController();
  const { signal } = listening;
  // Before all others hear it.
  globalThis.addEventListener('keydown', handleKey, { capture: true, signal });
  globalThis.addEventListener('keyup', handleKey, { capture: true, signal });
  dialog.addEventListener('click', handlePress, { signal });
  // A phone's browser closes it by itself on the way back.
  dialog.addEventListener('close', onCallOff, { signal });
  dialog.showModal();
  // The second half of a double tap would call it off, or hit what was below.
  ignoreSecondTap();
  return () => {
    listening.abort();
    dialog.close();
    ignoreSecondTap();
  };
}
