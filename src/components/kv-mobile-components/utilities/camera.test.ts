/*
 * Runs the camera permission request against mocked platform modules, so no system dialog or
 * settings screen opens. A helper sets the customer's answer and moves the fake clock past the
 * delay. The tests then look at the callback, or press a button of the last alert that was passed
 * to the mock.
 */
import { showAlert } from '@/platform/alert';
import { requestCameraAccess } from '@/platform/camera-permission';
import { openSettings } from '@/platform/links';
import { withCameraPermission } from './camera';

jest.mock('@/platform/camera-permission', () => ({ requestCameraAccess: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/links', () => ({ openSettings: jest.fn(async () => {}) }));

const requestCamera = async (granted: boolean) => {
  jest.mocked(requestCameraAccess).mockResolvedValue(granted);
  const open = jest.fn();
  withCameraPermission(open);
  // The request starts only after this delay. The async variant also lets the promises behind it
  // settle, so a refusal has already produced its alert.
  await jest.advanceTimersByTimeAsync(250);
  return open;
};

test('the camera opens after the customer has allowed it', async () => {
  expect(await requestCamera(true)).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ['OK', 0],
  ['Settings', 1],
])(
  'an alert explains a refused camera permission, and "%s" opens the settings %i times',
  async (name, times) => {
    expect(await requestCamera(false)).not.toHaveBeenCalled();
    const [title, , buttons] = jest.mocked(showAlert).mock.lastCall!;
    expect(title).toBe('Camera Access Required');

    buttons?.find(({ text }) => text === name)?.onPress?.();
    // The press only resolves a promise. Advancing by 0 ms runs the code that waits for it.
    await jest.advanceTimersByTimeAsync(0);
    expect(openSettings).toHaveBeenCalledTimes(times);
  },
);

test("if the settings can't be opened, a second alert explains them", async () => {
  jest.mocked(openSettings).mockRejectedValueOnce(new Error('A browser keeps its settings to itself.'));
  await requestCamera(false);
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall!;
  buttons?.find(({ text }) => text === 'Settings')?.onPress?.();
  await jest.advanceTimersByTimeAsync(0);
  // Both alerts have the same title, so only the message tells them apart.
  expect(jest.mocked(showAlert).mock.lastCall![1]).toMatch(/next to the address/);
});
