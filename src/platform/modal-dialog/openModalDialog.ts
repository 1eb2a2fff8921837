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
  const beforeOthers = { capture: true };
  globalThis.addEventListener('keydown', handleKey, beforeOthers);
  globalThis.addEventListener('keyup', handleKey, beforeOthers);
  dialog.addEventListener('click', handlePress);
  // A phone's browser closes it by itself on the way back.
  dialog.addEventListener('close', onCallOff);
  dialog.showModal();
  return () => {
    globalThis.removeEventListener('keydown', handleKey, beforeOthers);
    globalThis.removeEventListener('keyup', handleKey, beforeOthers);
    dialog.removeEventListener('click', handlePress);
    dialog.removeEventListener('close', onCallOff);
    dialog.close();
  };
}
