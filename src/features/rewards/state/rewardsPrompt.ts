import { compare, validate } from 'compare-versions';
import { STORAGE_KEYS } from '@/core/constants';
import { dayjs } from '@/core/dayjs';
import { getAppVersion } from '@/core/environment/appVersion';
import { getItem, setItem } from '@/core/storage/storage';
import { deviceAppVersion } from '@/platform/app-info';

/** Earlier versions didn't store theirs. */
const LAST_VERSION_WITHOUT_STAMP = '3.10.0';
const INTERVAL_DAYS = 7;

const getToday = () => new Date().toDateString(); // "Fri Jan 01 2027"

export async function wasAppJustUpdated(): Promise<boolean> {
  const current = deviceAppVersion || getAppVersion();
  const last = (await getItem(STORAGE_KEYS.APP_LAST_VERSION, current)) || LAST_VERSION_WITHOUT_STAMP;
  return validate(last) && validate(current) && compare(last, current, '<');
}

export const resetRewardsPromptShownDate = (): Promise<void> =>
  setItem(STORAGE_KEYS.LAST_DAY_REWARDS_PROMPT_SHOWN, getToday());

async function isIntervalOver(): Promise<boolean> {
  const stamp = (await getItem(STORAGE_KEYS.LAST_DAY_REWARDS_PROMPT_SHOWN, getToday())) ?? '';
  const day = dayjs(stamp.slice(4), 'MMM DD YYYY', true);
  return day.isValid() && dayjs().diff(day, 'day') >= INTERVAL_DAYS;
}

/**
 * Whether it is time to invite a guest to the rewards: after an update, and then every week. A yes is remembered as today,
 * whoever it is for.
 */
export async function shouldShowRewardsPrompt(): Promise<boolean> {
  const isDue = (await wasAppJustUpdated()) || (await isIntervalOver());
  if (isDue) await resetRewardsPromptShownDate();
  return isDue;
}
