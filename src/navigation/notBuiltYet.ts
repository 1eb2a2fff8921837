import type { AppThunk } from '@/core/store/store';
import { openInTab } from './openInTab';
import type { ProductRoutes } from './routes';

/**
 * What the app root calls of features that aren't built yet. Whoever builds the real one imports it in its place and
 * takes it out here.
 */

/** Search */
export const fetchSearchProducts =
  (_search: { searchTerm: string; refinementUrl?: string; sortIndex?: number }): AppThunk<Promise<void>> =>
  async () => {};
export const navigateToPDP = ({ payload }: { payload: ProductRoutes['ProductDetails'] }): void => {
  openInTab('ProductDetails', payload, 'ShopTab');
};

/** Rewards */
export const useShowNewRewardsProgram = (): void => {};
export const shouldShowRewardsPrompt = async (): Promise<boolean> => false;
export const resetRewardsPromptShownDate = async (): Promise<void> => {};
