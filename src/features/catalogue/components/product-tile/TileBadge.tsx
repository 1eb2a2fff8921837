import { shouldDisplayBonusRewardsBanner } from '@/analytics/payloads/shouldDisplayBonusRewardsBanner';
import {
  getBestSellerBadge,
  getBonusRewardsBadge,
  getRecommendedBadge,
} from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import { BonusRewardsBanner } from '@/features/rewards/components/BonusRewardsBanner';
import type { Product } from '../../state/productRecords';
import { BestSellerBadge, RecommendedBadge } from './badges';

/** The badges above a tile. */
export function TileBadge({ item }: { item: Product }) {
  const showsBonus = useAppSelector(getBonusRewardsBadge);
  const showsBestSeller = useAppSelector(getBestSellerBadge);
  const showsRecommended = useAppSelector(getRecommendedBadge);
  const hasBonus =
    showsBonus &&
    shouldDisplayBonusRewardsBanner({ ...item, bonusRewardEligible: !!item.bonusRewardsEligible });
  return (
    <>
      {hasBonus && (
        <BonusRewardsBanner
          bonusRewards={item.bonusRewardsAmount}
          bonusRewardsTitle={item.bonusRewardCopy}
          bonusRewardsContent={item.bonusRewardLegal}
        />
      )}
      {!hasBonus && showsBestSeller && item.bestSeller && <BestSellerBadge />}
      {showsRecommended && item.recommended && <RecommendedBadge />}
    </>
  );
}
