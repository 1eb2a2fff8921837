import { ignoreSecondTap } from '../press/doubleTap';

/**
 * Shows a `<dialog>` above everything. A click outside dismisses it, and so do Escape and the browser's back button, which
 * is sent as Escape. The page below doesn't get these events. Returns a function that closes the dialog.
 */
export function openModalDialog(dialog: HTMLDialogElement, onDismiss: () => void): () => void {
  const handleKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopImmediatePropagation();
    // The rest of the app also handles Escape on keyup.
    if (event.type === 'keyup') onDismiss();
  };
  const handlePress = (event: MouseEvent) => {
    // A click on the backdrop has the dialog itself as its target.
    if (event.target === dialog) onDismiss();
  };
  const listening = new AbortController();
  const { signal } = listening;
  globalThis.addEventListener('keydown', handleKey, { capture: true, signal });
  globalThis.addEventListener('keyup', handleKey, { capture: true, signal });
  dialog.addEventListener('click', handlePress, { signal });
  // A phone's browser closes the dialog itself when the customer goes back.
  dialog.addEventListener('close', onDismiss, { signal });
  dialog.showModal();
  // A second tap would dismiss the dialog at once.
  ignoreSecondTap();
  return () => {
    listening.abort();
    dialog.close();
    ignoreSecondTap();
  };
}
