/*
 * Checks with fake timers that only time in the foreground counts towards the timeout.
 */
import { setAppVisible } from './http/testShop';
import { withTimeout, REQUEST_TIMEOUT_MS } from './withTimeout';

test('the timeout ignores time in the background and changes of the phone’s clock', async () => {
  const fail = jest.fn();
  withTimeout(new Promise(() => {})).catch(fail);
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS / 2);
  jest.setSystemTime(Date.now() - 3_600_000);
  setAppVisible(false);
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS * 10);
  setAppVisible(true);
  // The 7,500 ms before the pause plus 7,499 ms now leave 1 ms of the 15,000; the 150,000 ms in
  // the background don't count.
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS / 2 - 1);
  expect(fail).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(fail).toHaveBeenCalledTimes(1);
});
