import { NativeModules } from 'react-native';
import { pickDateTime } from './index';

const start = new Date(2026, 0, 31, 18, 45);
const picked = new Date(2026, 1, 5, 18, 45);
const dialog = { open: jest.fn(), dismiss: jest.fn() };
for (const name of ['Date', 'Time', 'MaterialDate', 'MaterialTime'])
  NativeModules[`RNC${name}Picker`] = dialog;

test('resolves with the chosen date, or with undefined when the dialog is dismissed', async () => {
  dialog.open.mockResolvedValueOnce({ action: 'dateSetAction', timestamp: picked.getTime(), utcOffset: 0 });
  await expect(pickDateTime({ mode: 'date', value: start, maximumDate: picked })).resolves.toEqual(picked);
  expect(dialog.open).toHaveBeenCalledWith(
    expect.objectContaining({ value: start.getTime(), maximumDate: picked.getTime() }),
  );

  dialog.open.mockResolvedValueOnce({ action: 'dismissedAction' });
  await expect(pickDateTime({ mode: 'time' })).resolves.toBeUndefined();

  dialog.open.mockRejectedValueOnce(new Error('no activity'));
  await expect(pickDateTime({ mode: 'date' })).rejects.toThrow('no activity');
});

test('aborting closes the open dialog, and an aborted signal opens none', async () => {
  let report = (_result: object) => {};
  dialog.open.mockReturnValue(new Promise((resolve) => (report = resolve)));
  dialog.dismiss.mockImplementation(() => report({ action: 'dismissedAction' }));
  const controller = new AbortController();
  const answer = pickDateTime({ mode: 'date', signal: controller.signal });
  await new Promise(setImmediate);
  controller.abort();
  await expect(answer).resolves.toBeUndefined();
  await expect(pickDateTime({ mode: 'date', signal: controller.signal })).resolves.toBeUndefined();
  expect(dialog.open).toHaveBeenCalledTimes(4);
  expect(dialog.dismiss).toHaveBeenCalledTimes(1);
});
