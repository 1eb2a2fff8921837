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

test('Escape, a click outside and the browser dismiss a dialog until it is closed', () => {
  const dialog = createDialog();
  const below = jest.fn();
  const onDismiss = jest.fn();
  const close = openModalDialog(dialog, onDismiss);
  globalThis.addEventListener('keyup', below);

  const ways = [
    () => globalThis.dispatchEvent(keyUp('Escape')),
    () => dialog.dispatchEvent(new Event('click')),
    () => dialog.dispatchEvent(new Event('close')),
  ];
  ways.forEach((way, index) => {
    way();
    expect(onDismiss).toHaveBeenCalledTimes(index + 1);
  });
  expect(below).not.toHaveBeenCalled();

  close();
  ways.forEach((way) => way());
  expect(onDismiss).toHaveBeenCalledTimes(ways.length);
  expect(below).toHaveBeenCalledTimes(1);
});

test('a second tap neither dismisses a dialog that has just opened nor hits the page below one that has just closed', () => {
  const tap = () => registerTap({ at: performance.now(), x: 100, y: 300 });
  expect(tap()).toBe(false);
  const close = openModalDialog(createDialog(), jest.fn());
  expect(tap()).toBe(true);
  registerTap({ at: performance.now(), x: 100, y: 500 });
  close();
  expect(registerTap({ at: performance.now(), x: 100, y: 500 })).toBe(true);
});
