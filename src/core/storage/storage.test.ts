/*
 * Checks the stored lists and texts through the public functions, with error reports silenced and
 * counted. Each test starts with no reports and without a value under the key.
 */
import * as reporting from '@/analytics/reporting/notifyAboutError';
import { STORAGE_KEYS } from '@/core/constants';
import { getArray, getItem, removeItem, setArray, setItem } from './storage';

const KEY = STORAGE_KEYS.RECENTLY_SEARCHED;
const report = jest.spyOn(reporting, 'notifyAboutError').mockImplementation();

beforeEach(async () => {
  report.mockClear();
  await removeItem(KEY);
});

test('a list stays until it is removed, even if an empty one is stored', async () => {
  expect(await getArray(KEY, ['none'])).toEqual(['none']);
  await setArray(KEY, ['oil', 'wipers']);
  await setArray(KEY, []);
  expect(await getArray(KEY, ['none'])).toEqual(['oil', 'wipers']);
  await removeItem(KEY);
  // The fallback is for errors, so a key without a value gives undefined.
  expect(await getItem(KEY, 'fallback')).toBeUndefined();
});

test('errors are reported and the fallback is used', async () => {
  // Stored as it is, since only `getArray` parses the text. That makes the first report.
  await setItem(KEY, '{oops');
  expect(await getArray(KEY, ['none'])).toEqual(['none']);
  expect(report).toHaveBeenCalledTimes(1);

  const full = jest.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  const locked = jest.spyOn(localStorage, 'getItem').mockImplementation(() => {
    throw new Error('locked');
  });
  await setItem(KEY, 'oil');
  expect(await getItem(KEY, 'fallback')).toBe('fallback');
  // One report for the broken JSON, one for the failed write and one for the failed read.
  expect(report).toHaveBeenCalledTimes(3);
  full.mockRestore();
  locked.mockRestore();
});
