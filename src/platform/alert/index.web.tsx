import { useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { openModalDialog } from '../modal-dialog/openModalDialog';
import { addAlertListener, getCurrentAlert, pressAlertButton } from './alertQueue';
import { styles } from './alertStyles';
import type { AlertPlatform } from './types';

export { showAlert, showImportantAlert } from './alertQueue';

type ShownAlert = NonNullable<ReturnType<typeof getCurrentAlert>>;

/** An alert ignores Escape, the back button and clicks outside. */
const ignoreDismissal = () => {};

function AlertDialog({ title, message, buttons }: ShownAlert) {
  const dialog = useRef<HTMLDialogElement>(null);
  const id = useId();

  // The cleanup of a layout effect runs while the dialog is still in the page, so it can restore the focus.
  useLayoutEffect(() => {
    if (!dialog.current) return undefined;
    const close = openModalDialog(dialog.current, ignoreDismissal);
    // A hasty Enter must not press a destructive button.
    dialog.current.querySelector<HTMLElement>('button:not(.destructive)')?.focus();
    return close;
  }, []);

  return (
    <dialog
      ref={dialog}
      className="alert"
      role="alertdialog"
      aria-labelledby={`${id}title`}
      aria-describedby={message ? `${id}message` : undefined}
      onCancel={(event) => event.preventDefault()}
      // A browser may close the dialog although `cancel` was prevented.
      onClose={() => dialog.current?.showModal()}
    >
      <h2 id={`${id}title`}>{title}</h2>
      {message && <p id={`${id}message`}>{message}</p>}
      <div>
        {buttons.map((button, index) => (
          <button key={index} type="button" className={button.style} onClick={() => pressAlertButton(button)}>
            {button.text}
          </button>
        ))}
      </div>
    </dialog>
  );
}

export const AlertHost: AlertPlatform['AlertHost'] = () => {
  const alert = useSyncExternalStore(addAlertListener, getCurrentAlert);
  return (
    <>
      <style>{styles}</style>
      {alert && <AlertDialog key={alert.id} {...alert} />}
    </>
  );
};
