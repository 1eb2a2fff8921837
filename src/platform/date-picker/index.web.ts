import { openModalDialog } from '../modal-dialog/openModalDialog';
import { SYSTEM_FONT } from '../systemFont';
import { fromInputText, toInputText } from './inputText';
import type { DatePickerPlatform } from './types';

function configure<E extends HTMLElement>(
  element: E,
  properties: Partial<E>,
  style: Partial<CSSStyleDeclaration>,
) {
  Object.assign(element, properties);
  Object.assign(element.style, style);
  return element;
}

const createButton = (type: 'button' | 'submit', textContent: string, color: string) =>
  configure(
    document.createElement('button'),
    { type, textContent },
    {
      minWidth: '64px',
      height: '44px',
      border: '0',
      background: 'none',
      color,
      font: 'inherit',
      fontWeight: '600',
      cursor: 'pointer',
    },
  );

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
    const getLimit = (limit?: Date) => (limit && mode === 'date' ? toInputText(mode, limit) : '');
    const input = configure(
      document.createElement('input'),
      {
        type: mode,
        required: true,
        value: toInputText(mode, value),
        min: getLimit(minimumDate),
        max: getLimit(maximumDate),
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
    const caption = configure(document.createElement('label'), { textContent: label }, { fontWeight: '600' });
    caption.append(input);

    const buttons = configure(
      document.createElement('div'),
      {},
      { display: 'flex', justifyContent: 'flex-end', gap: '8px' },
    );
    const cancel = createButton('button', 'Cancel', textColor);
    buttons.append(cancel, createButton('submit', 'OK', accentColor));

    const form = configure(document.createElement('form'), {}, { padding: '24px 24px 12px' });
    form.append(caption, buttons);

    const dialog = configure(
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
        font: `16px ${SYSTEM_FONT}`,
      },
    );
    if (testID) dialog.dataset.testid = testID;
    dialog.append(form);
    document.body.append(dialog);

    const dismiss = () => finish();
    const close = openModalDialog(dialog, dismiss);
    const finish = (picked?: Date) => {
      signal?.removeEventListener('abort', dismiss);
      close();
      dialog.remove();
      resolve(picked);
    };
    signal?.addEventListener('abort', dismiss);
    cancel.addEventListener('click', dismiss);
    // The browser submits the form only when the date is within the limits.
    form.addEventListener('submit', (event) => {
      event.preventDefault();
      finish(fromInputText(mode, input.value, value));
    });
  });
