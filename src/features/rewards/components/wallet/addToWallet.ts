import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';

export interface RewardsPassInfo {
  firstName: string;
  lastName: string;
  rewardsNumber: string;
}

export interface AddToWalletOptions {
  rewardsPassInfo?: RewardsPassInfo;
  isModal: boolean;
}

const getAndroidWalletInfo = (rewardsNumber: string) => ({
  rewardsNumber,
  backgroundColor: '#EB5906',
  fontColor: '#000000',
  programName: 'Rewards',
  barcodeLabel: 'REWARDS',
});

export const addToWallet = async ({ rewardsPassInfo, isModal }: AddToWalletOptions): Promise<void> => {
  if (!rewardsPassInfo) return;
  await ServiceModuleBridge.saveRewardsPassToWallet(
    getAndroidWalletInfo(rewardsPassInfo.rewardsNumber),
    isModal,
  );
};

export const checkRewardsInWallet = async (rewardsPassInfo?: RewardsPassInfo): Promise<void> => {
  if (rewardsPassInfo)
    await ServiceModuleBridge.checkIfPassIsAdded(getAndroidWalletInfo(rewardsPassInfo.rewardsNumber));
};

const QUIET_MS = 1000;
let lastCall = -Infinity;
let lastRun: Promise<void> = Promise.resolve();

/** Of presses that follow each other closely, only the first counts, whichever button it was. */
export function debouncedAddToWallet(options: AddToWalletOptions): Promise<void> {
  const now = Date.now();
  if (now - lastCall >= QUIET_MS) lastRun = addToWallet(options);
  lastCall = now;
  return lastRun;
}
