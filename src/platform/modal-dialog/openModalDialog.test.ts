import { registerTap } from '../press/doubleTap';
import { openModalDialog } from './openModalDialog';

const keyUp = (key: string) => Object.assign(new Event('keyup', { cancelable: true }), { key });

function createDialog() {
  const dialog = Object.assign(new EventTarget(), {
    showModal: jest.fn(),
    close: () => dialog.dispatchEvent(new Event('close')),
  });
  return dialog as unknown as HTMLDialogElement;
}

test('a dialog is called off by Escape, by a press beside it or by the browser, until it is closed', () => {
  const dialog = createDialog();
  const below = jest.fn();
  const callOff = jest.fn();
  const close = openModalDialog(dialog, callOff);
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

test('the second half of a double tap neither calls off what the first has opened, nor hits what was below', () => {
  const tap = () => registerTap({ at: performance.now(), x: 100, y: 300 });
  expect(tap()).toBe(false);
  const close = openModalDialog(createDialog(), jest.fn());
  expect(tap()).toBe(true);
  registerTap({ at: performance.now(), x: 100, y: 500 });
  close();
  expect(registerTap({ at: performance.now(), x: 100, y: 500 })).toBe(true);
});
