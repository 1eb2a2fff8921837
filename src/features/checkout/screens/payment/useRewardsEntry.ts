import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { fetchUserRewards, refreshRewards } from '@/core/session/rewardsAccount';
import { isUserLoggedSelector, loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setLoyaltyBenefitLinked } from '@/features/rewards/state/loyaltyBenefitsSlice';
import { useOnReturn } from '@/navigation/useOnReturn';
import type { GuestRewards } from '../../components/rewards/RewardsV2';
import { type CheckoutSummary, RewardsEligible } from '../../state/checkoutRecords';
import { parseRewardState } from '../../state/parseRewardState';

/** The rewards account that gets the credits for the order: the customer's own, unless they enter another one. */
export function useRewardsEntry() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const account = useAppSelector(loyaltyAccountSelector);
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  const { loading: isReading, refetch: readAccount } = useFetch({
    queryFn: fetchUserRewards,
    enabled: isSignedIn,
  });
  useOnReturn(refreshRewards, { fromApps: false });
  const [entered, setEntered] = useState<GuestRewards>();
  const selected = entered ?? { rewardsId: account?.rewardsId ?? '', rewardsLinkingId: '' };

  function enter(rewards: GuestRewards) {
    setEntered(rewards);
    void dispatch(setLoyaltyBenefitLinked(!!rewards.rewardsId || !!rewards.rewardsLinkingId));
  }

  function openSheet(name: 'AddRewardsBottomSheet' | 'RewardsInfoBottomSheet', checkout: CheckoutSummary) {
    if (name === 'RewardsInfoBottomSheet') return navigation.navigate(name);
    const { rewardsEligible } = parseRewardState(checkout, account?.rewardsId, account?.rewardBalance);
    navigation.navigate(name, {
      userRewardsId: selected.rewardsId,
      updateRewardsId: (typedId) => enter({ rewardsId: typedId, rewardsLinkingId: '' }),
      isRewardsIdChangeable: !account?.rewardsId,
      rewardsEligible: rewardsEligible === RewardsEligible.QUALIFIED,
    });
  }

  return { selected, account, isReading, readAccount, enter, openSheet };
}
