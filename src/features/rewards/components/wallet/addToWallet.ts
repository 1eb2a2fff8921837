/*
 * Passes the rewards card to the native wallet bridge, to save it or to check for it. Without pass
 * info both calls end without reaching the bridge.
 */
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

/**
 * Only the number goes into the pass data; the names in `RewardsPassInfo` aren't used here.
 */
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

const DEBOUNCE_MS = 1000;
/**
 * Minus infinity lets the very first call through.
 */
let lastCall = -Infinity;
let lastRun: Promise<void> = Promise.resolve();

/** Runs on the first of several quick presses and ignores the others. All wallet buttons share this debounce. */
export function debouncedAddToWallet(options: AddToWalletOptions): Promise<void> {
  const now = Date.now();
  if (now - lastCall >= DEBOUNCE_MS) lastRun = addToWallet(options);
  // Ignored presses also move the time on: with presses at 0, 800 and 1600 ms, only the first
  // runs.
  lastCall = now;
  // An ignored press gets the promise of the earlier run, including its failure.
  return lastRun;
}
