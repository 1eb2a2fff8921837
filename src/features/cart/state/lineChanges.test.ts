/*
 * Checks how debounced quantities, direct changes and flushes of the same part take turns. The
 * clock is fake, so a debounced change goes out only when a test advances the time or flushes. The
 * maps behind these functions belong to the module and outlive a test, so each test has to finish
 * its changes before the next one starts.
 */
import '@/core/store/store';
import { resetCustomer } from '@/core/session/resetCustomer';
import { changeLine, debounceLineChange, flushLineChanges, cancelLineChange } from './lineChanges';

/**
 * A request that stays in flight until the test calls `end`.
 */
const defer = () => {
  let end = (_result: string) => {};
  const answer = new Promise<string>((resolve) => {
    end = resolve;
  });
  return { answer, end: (result: string) => end(result) };
};

test('ignores a change of a part while another change of it is in flight', async () => {
  const first = defer();
  const send = jest.fn(async () => 'sent');
  const running = changeLine('oil', () => first.answer);
  expect(await changeLine('oil', send)).toBeUndefined();
  expect(await changeLine('filter', send)).toBe('sent');
  first.end('done');
  expect(await running).toBe('done');

  // The error reaches the caller, but the part must be free again afterwards, or each later change
  // of it would be ignored.
  await expect(changeLine('oil', () => Promise.reject(new Error('refused')))).rejects.toThrow('refused');
  expect(await changeLine('oil', send)).toBe('sent');
});

test('debounces each line separately, sends the last quantity and none that was cancelled', async () => {
  const sent: string[] = [];
  const change = (part: string, quantity: number) =>
    debounceLineChange(part, quantity, async () => sent.push(`${part} ${quantity}`));
  change('oil', 2);
  change('oil', 3);
  change('filter', 5);
  change('wiper', 9);
  cancelLineChange('wiper');
  jest.advanceTimersByTime(900);
  // This restarts the timer of oil at 900 ms, so it is due at 1900. At 1100 only filter, due at
  // 1000, has gone out.
  change('oil', 4);
  jest.advanceTimersByTime(200);
  expect(sent).toEqual(['filter 5']);
  await flushLineChanges();
  // The flush has already sent oil, so its old timer must not send it a second time.
  jest.advanceTimersByTime(5000);
  expect(sent).toEqual(['filter 5', 'oil 4']);
});

test('a quantity chosen while another is in flight is sent after it', async () => {
  const first = defer();
  const second = defer();
  const send = jest.fn(() => second.answer);
  debounceLineChange('oil', 2, () => first.answer);
  jest.advanceTimersByTime(1000);
  debounceLineChange('oil', 3, send);
  jest.advanceTimersByTime(1000);
  // The second timer has fired, but its change waits for the first answer and still counts as
  // pending.
  expect(send).not.toHaveBeenCalled();
  let isFinished: boolean | undefined;
  const finishing = flushLineChanges().then((hasWorked) => (isFinished = hasWorked));
  first.end('done');
  // The async variant also lets promise callbacks run, which the step from the first answer to the
  // second request needs.
  await jest.advanceTimersByTimeAsync(100);
  expect(send).toHaveBeenCalledTimes(1);
  expect(isFinished).toBeUndefined();
  second.end('done');
  expect(await finishing).toBe(true);

  debounceLineChange('oil', 4, () => Promise.reject(new Error('refused')));
  expect(await flushLineChanges()).toBe(false);
});

test('adding one more sends the pending quantity first', async () => {
  let held = 1;
  debounceLineChange('oil', 3, async () => (held = 3));
  const addOne = async () => (held += 1);
  // Both calls wait for the pending 3. Then one adds 1 and gets 4, while the other finds that
  // request in flight and is ignored.
  expect(await Promise.all([changeLine('oil', addOne), changeLine('oil', addOne)])).toEqual([4, undefined]);
});

test('a sign-out cancels pending changes', async () => {
  const first = defer();
  const send = jest.fn();
  debounceLineChange('oil', 2, () => first.answer);
  jest.advanceTimersByTime(1000);
  debounceLineChange('oil', 3, send);
  jest.advanceTimersByTime(1000);
  // The timer of the second change has fired and it waits for the first answer. Once its pending
  // entry is gone, it gives up instead of sending.
  resetCustomer();
  first.end('done');
  await flushLineChanges();
  expect(send).not.toHaveBeenCalled();
});
