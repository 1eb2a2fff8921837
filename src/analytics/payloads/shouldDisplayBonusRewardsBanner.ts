import { dayjs } from '@/core/dayjs';

interface BonusRewards {
  bonusRewardEligible: boolean;
  /** As "MM/DD/YYYY", like the end date. */
  bonusRewardStartDate?: string;
  bonusRewardEndDate?: string;
}

/** The retailer's days start and end in the time zone of its head office, wherever the phone is. */
const toRetailerTime = (date: string, time: string) =>
  dayjs(`${date} ${time} -06:00`, 'MM/DD/YYYY HH:mm:ss Z');

export const shouldDisplayBonusRewardsBanner = (bonus: BonusRewards): boolean =>
  bonus.bonusRewardEligible &&
  !!bonus.bonusRewardStartDate &&
  !!bonus.bonusRewardEndDate &&
  dayjs().isAfter(toRetailerTime(bonus.bonusRewardStartDate, '00:00:00')) &&
  dayjs().isBefore(toRetailerTime(bonus.bonusRewardEndDate, '23:59:59'));
