/*
 * Wraps the manual ID input in a sheet and hands the applied ID back through the `updateRewardsId`
 * callback from the route params.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { TitledSheet } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import type { RootRoutes } from '@/navigation/routes';
import { leaveScreen } from '@/navigation/leaveScreen';
import { useKeyboardHeight } from '@/platform/keyboard';
import { RewardsManualInput } from '../../components/RewardsManualInput';

/** Lets the customer add or change the rewards id of an order. */
export function AddRewardsBottomSheet({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'AddRewardsBottomSheet'>) {
  // The empty default makes a first ID count as a change when it is compared below.
  const { userRewardsId = '', updateRewardsId, isRewardsIdChangeable, rewardsEligible } = route.params;
  // Tells the sheet how much the keyboard covers.
  const keyboardInset = useKeyboardHeight();

  // Applying an unchanged ID just closes the sheet; the caller hears only of a different one.
  const handleRewardsIdChange = (rewardsId: string) =>
    leaveScreen(navigation, () => {
      // The sheet is closed before the callback runs, so any navigation in the callback starts
      // from the screen below.
      navigation.goBack();
      if (rewardsId !== userRewardsId) updateRewardsId(rewardsId);
    });

  return (
    <TitledSheet title="Kestrova Rewards" keyboardInset={keyboardInset}>
      <RewardsManualInput
        rewardsInitialValue={userRewardsId}
        isEditable={isRewardsIdChangeable}
        inputCaption={rewardsEligible ? undefined : 'Enter your 16-digit ID to keep track of your purchase.'}
        onApply={handleRewardsIdChange}
      />
    </TitledSheet>
  );
}
