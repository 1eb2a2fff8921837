import { useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { addAlertListener, getCurrentAlert, pressAlertButton } from './alertQueue';
import { styles } from './alertStyles';
import type { AlertPlatform } from './types';

export { showAlert } from './alertQueue';

type ShownAlert = NonNullable<ReturnType<typeof getCurrentAlert>>;

/** An alert wants an answer: neither Escape nor the back button closes it, or anything below it. */
function keepEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

function AlertDialog({ title, message, buttons }: ShownAlert) {
  const dialog = useRef<HTMLDialogElement>(null);
  const id = useId();

  // A layout effect ends while the dialog is still in the page, so that it can give the focus back.
  useLayoutEffect(() => {
    const element = dialog.current;
    // The browser puts a modal dialog above everything, moves the focus in and gives it back at the end.
    element?.showModal();
    globalThis.addEventListener('keydown', keepEscape, true);
    globalThis.addEventListener('keyup', keepEscape, true);
    return () => {
      globalThis.removeEventListener('keydown', keepEscape, true);
      globalThis.removeEventListener('keyup', keepEscape, true);
      element?.close();
    };
  }, []);

  return (
    <dialog
      ref={dialog}
      className="alert"
      role="alertdialog"
      aria-labelledby={`${id}title`}
      aria-describedby={message ? `${id}message` : undefined}
      onCancel={(event) => event.preventDefault()}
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
