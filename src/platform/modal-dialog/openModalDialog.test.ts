import { openModalDialog } from './openModalDialog';

const keyUp = (key: string) => Object.assign(new Event('keyup', { cancelable: true }), { key });

test('a dialog is called off by Escape, by a press beside it or by the browser, until it is closed', () => {
  const dialog = Object.assign(new EventTarget(), {
    showModal: jest.fn(),
    close: () => dialog.dispatchEvent(new Event('close')),
  });
  const below = jest.fn();
  const callOff = jest.fn();
  const close = openModalDialog(dialog as unknown as HTMLDialogElement, callOff);
  globalThis.addEventListener('keyup', below);

  const ways = [
    () => globalThis.dispatchEvent(keyUp('Escape')),
    () => dialog.dispatchEvent(new Event('click')),
    () => dialog.dispatchEvent(new Event('close')),
  ];
  ways.forEach((way, index) => {
    way();
    expect(callOff).toHaveBeenCalledTimes(index + 1);
  });
  expect(below).not.toHaveBeenCalled();

  close();
  ways.forEach((way) => way());
  expect(callOff).toHaveBeenCalledTimes(ways.length);
  expect(below).toHaveBeenCalledTimes(1);
});
