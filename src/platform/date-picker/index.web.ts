import { fromInputText, toInputText } from './inputText';
import type { DatePickerPlatform } from './types';

function dress<E extends HTMLElement>(
  element: E,
  properties: Partial<E>,
  style: Partial<CSSStyleDeclaration>,
) {
  Object.assign(element, properties);
  Object.assign(element.style, style);
  return element;
}

export const pickDateTime: DatePickerPlatform['pickDateTime'] = ({
  mode,
  value = new Date(),
  minimumDate,
  maximumDate,
  label = mode === 'date' ? 'Choose date' : 'Choose time',
  textColor = '',
  accentColor = '',
  isDarkModeEnabled,
  testID,
  signal,
}) =>
  new Promise((resolve) => {
    if (signal?.aborted) {
      resolve(undefined);
      return;
    }
    const button = (text: string, returnValue: string) =>
      dress(
        document.createElement('button'),
        { textContent: text, value: returnValue, formNoValidate: returnValue === '' },
        {
          minWidth: '64px',
          height: '44px',
          border: '0',
          background: 'none',
          color: returnValue ? accentColor : textColor,
          font: 'inherit',
          fontWeight: '600',
          cursor: 'pointer',
        },
      );

    const input = dress(
      document.createElement('input'),
      {
        type: mode,
        required: true,
        value: toInputText(mode, value),
        min: minimumDate && mode === 'date' ? toInputText(mode, minimumDate) : '',
        max: maximumDate && mode === 'date' ? toInputText(mode, maximumDate) : '',
      },
      {
        display: 'block',
        boxSizing: 'border-box',
        width: '100%',
        height: '48px',
        margin: '8px 0 16px',
        padding: '0 12px',
        font: 'inherit',
        fontWeight: '400',
        accentColor,
      },
    );
    const caption = dress(document.createElement('label'), { textContent: label }, { fontWeight: '600' });
    caption.append(input);

    const buttons = dress(
      document.createElement('div'),
      {},
      { display: 'flex', justifyContent: 'flex-end', gap: '8px' },
    );
    // The first button is the one that the enter key presses.
    const ok = button('OK', 'ok');
    const cancel = button('Cancel', '');
    cancel.style.order = '-1';
    buttons.append(ok, cancel);

    const form = dress(document.createElement('form'), { method: 'dialog' }, { padding: '24px 24px 12px' });
    form.append(caption, buttons);

    const dialog = dress(
      document.createElement('dialog'),
      { ariaLabel: label },
      {
        width: 'min(320px, calc(100vw - 48px))',
        boxSizing: 'border-box',
        padding: '0',
        border: '0',
        borderRadius: '4px',
        boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.5)',
        colorScheme: isDarkModeEnabled ? 'dark' : 'light',
        color: textColor,
        font: '16px system-ui, sans-serif',
      },
    );
    if (testID) dialog.dataset.testid = testID;
    dialog.append(form);

    const close = () => dialog.close('');
    signal?.addEventListener('abort', close);
    // What lies around the dialog belongs to it too: the form covers all that is inside.
    dialog.addEventListener('click', (event) => {
      if (event.target === dialog) close();
    });
    dialog.addEventListener('close', () => {
      signal?.removeEventListener('abort', close);
      dialog.remove();
      resolve(dialog.returnValue === 'ok' ? fromInputText(mode, input.value, value) : undefined);
    });
    document.body.append(dialog);
    dialog.showModal();
  });
