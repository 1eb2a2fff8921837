import { compare, validate } from 'compare-versions';
import { STORAGE_KEYS } from '@/core/constants';
import { dayjs } from '@/core/dayjs';
import { getAppVersion } from '@/core/environment/appVersion';
import { getItem, setItem } from '@/core/storage/storage';
import { deviceAppVersion } from '@/platform/app-info';

/** This version and earlier ones didn't store their number. */
const LAST_UNSTORED_VERSION = '3.10.0';
const INTERVAL_DAYS = 7;

const getToday = () => new Date().toDateString(); // "Fri Jan 01 2027"

export async function wasAppJustUpdated(): Promise<boolean> {
  const current = deviceAppVersion || getAppVersion();
  const last = (await getItem(STORAGE_KEYS.APP_LAST_VERSION, current)) || LAST_UNSTORED_VERSION;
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
 * Whether to invite a guest to join the rewards: after an update, then once a week. If so, today is stored as the date
 * of the last invitation, even if the caller doesn't show it.
 */
export async function shouldShowRewardsPrompt(): Promise<boolean> {
  const isDue = (await wasAppJustUpdated()) || (await isIntervalOver());
  if (isDue) await resetRewardsPromptShownDate();
  return isDue;
}
