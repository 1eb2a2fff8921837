import { useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { openModalDialog } from '../modal-dialog/openModalDialog';
import { addAlertListener, getCurrentAlert, pressAlertButton } from './alertQueue';
import { styles } from './alertStyles';
import type { AlertPlatform } from './types';

export { showAlert, showImportantAlert } from './alertQueue';

type ShownAlert = NonNullable<ReturnType<typeof getCurrentAlert>>;

/** Neither Escape nor the back button nor a press beside it closes an alert. */
const waitForAnswer = () => {};

function AlertDialog({ title, message, buttons }: ShownAlert) {
  const dialog = useRef<HTMLDialogElement>(null);
  const id = useId();

  // A layout effect ends while the dialog is still in the page, so that it can give the focus back.
  useLayoutEffect(() => {
    if (!dialog.current) return undefined;
    const close = openModalDialog(dialog.current, waitForAnswer);
    // An early Enter must not delete anything.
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
      // A browser that insists closes it all the same.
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
