/**
 * What the app root calls of features that aren't built yet. Whoever builds the real one imports it in its place and
 * takes it out here.
 */

/** Rewards */
export const useShowNewRewardsProgram = (): void => {};
export const shouldShowRewardsPrompt = async (): Promise<boolean> => false;
export const resetRewardsPromptShownDate = async (): Promise<void> => {};
