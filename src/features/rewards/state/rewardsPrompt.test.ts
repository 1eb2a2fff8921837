/*
 * Tests when a guest is invited to join the rewards, and what is stored afterwards. Each case
 * first writes the last version and the last invitation date to storage, then asks once. The
 * update cases use a date less than a week old, so that only the version can make the invitation
 * due.
 */
import { STORAGE_KEYS } from '@/core/constants';
import { getAppVersion } from '@/core/environment/appVersion';
import { getItem, removeItem, setItem } from '@/core/storage/storage';
import { shouldShowRewardsPrompt } from './rewardsPrompt';

const { APP_LAST_VERSION, LAST_DAY_REWARDS_PROMPT_SHOWN } = STORAGE_KEYS;
const store = (key: typeof APP_LAST_VERSION | typeof LAST_DAY_REWARDS_PROMPT_SHOWN, text?: string) =>
  text === undefined ? removeItem(key) : setItem(key, text);

// Today is Monday, June 15th.
const current = getAppVersion();
// From June 9th to 15th is 6 days, one short of the interval, and from June 8th it is 7.
test.each([
  ['an update from a version that stored no number', undefined, 'Sun Jun 14 2026', true],
  ['an update', '25.1.0', 'Mon Jun 15 2026', true],
  ['six days', current, 'Tue Jun 09 2026', false],
  ['a week', current, 'Mon Jun 08 2026', true],
  ['an unknown time', current, undefined, false],
  ['an invalid date', current, 'yesterday', false],
])('whether a guest is invited after %s', async (_name, version, stamp, isDue) => {
  await store(APP_LAST_VERSION, version);
  await store(LAST_DAY_REWARDS_PROMPT_SHOWN, stamp);
  expect(await shouldShowRewardsPrompt()).toBe(isDue);
  // An invitation that is due replaces the date with today's. Otherwise the stored value stays as
  // it was, even when it is missing or unreadable.
  expect(await getItem(LAST_DAY_REWARDS_PROMPT_SHOWN)).toBe(isDue ? 'Mon Jun 15 2026' : stamp);
});
