/*
 * Shows the wallet button, or a row of dots while a wallet check or an add is in progress. The
 * hook `useCheckRewardsInWallet` runs the check and reports only that it is busy, not what it
 * found. A press goes through `runOne` to `add`, which calls the shared debounced function and
 * then sends the analytics event.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Body } from '@/components/kv-mobile-components/typography';
import { OPTIONAL_TIMEOUT_MS, withTimeout } from '@/core/withTimeout';
import { useAppState } from '@/platform/app-state/useAppState';
import { Path, Svg } from '@/platform/svg';
import {
  type AddToWalletOptions,
  checkRewardsInWallet,
  debouncedAddToWallet,
  type RewardsPassInfo,
} from './addToWallet';
import { DotIndicator } from './DotIndicator';

/** Checks whether the wallet already has the pass, at first and whenever the app returns to the foreground. */
export function useCheckRewardsInWallet(rewardsPassInfo?: RewardsPassInfo) {
  const [isFetching, setIsFetching] = useState(false);
  const appState = useAppState();

  // The pass is compared by reference, so an owner that builds a new object on each render starts
  // a new check each time. Leaving the foreground changes `appState` but starts nothing; the
  // return to "active" does.
  useEffect(() => {
    if (!rewardsPassInfo || appState !== 'active') return;
    const check = async () => {
      setIsFetching(true);
      // The button shows even if the check fails, because the wallet accepts the same pass twice.
      await withTimeout(checkRewardsInWallet(rewardsPassInfo), { timeoutMs: OPTIONAL_TIMEOUT_MS }).catch(
        () => {},
      );
      // Reached after success, failure and timeout alike, because the catch above turns a
      // rejection into a normal end.
      setIsFetching(false);
    };
    void check();
  }, [rewardsPassInfo, appState]);

  return { isFetching };
}

const WalletIcon = () => (
  <Svg aria-hidden viewBox="0 0 24 24" width={24} height={24}>
    <Path
      fill={colors.white}
      d="M21,18V19A2,2 0 0,1 19,21H5C3.89,21 3,20.1 3,19V5A2,2 0 0,1 5,3H19A2,2 0 0,1 21,5V6H12C10.89,6 10,6.9 10,8V16A2,2 0 0,0 12,18M12,16H22V8H12M16,13.5A1.5,1.5 0 0,1 14.5,12A1.5,1.5 0 0,1 16,10.5A1.5,1.5 0 0,1 17.5,12A1.5,1.5 0 0,1 16,13.5Z"
    />
  </Svg>
);

/** Adds the customer's rewards card to the phone's wallet. */
export function AddToWalletButton(props: AddToWalletOptions) {
  // `isAdding` drives the dots, and `runOne` keeps a second press from starting another add.
  const [runOne, isAdding] = useOneAtATime();
  // Starting height until the first layout is measured.
  const [height, setHeight] = useState(44);
  const { isFetching } = useCheckRewardsInWallet(props.rewardsPassInfo);

  const add = async () => {
    // The wallet shows its own error message.
    await debouncedAddToWallet(props).catch(() => {});
    // Sent once the add has ended, and also after a failure, since the catch swallows the error.
    trackEvent('Add_to_Wallet');
  };

  // The dots replace the button but take its last measured height: a button that measured 52
  // leaves a row at least 52 high, so the content below doesn't jump.
  if (isAdding || isFetching)
    return (
      <View style={[styles.dots, { minHeight: height }]}>
        <DotIndicator
          loadingDotCount={5}
          size={7}
          color={colors.darkBlack}
          animationDuration={900}
          aria-label="Loading..."
        />
      </View>
    );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => void runOne(add)}
      onLayout={({ nativeEvent }) => {
        // A layout of zero height is ignored, as it would let the placeholder collapse.
        if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
      }}
      style={[styles.button, { minHeight: height }]}
    >
      <WalletIcon />
      <Body bold color={colors.white}>
        Add to Wallet
      </Body>
    </TouchableOpacity>
  );
}

/**
 * The button has no height of its own here; the minimum comes from the `height` state.
 */
const styles = StyleSheet.create({
  dots: { justifyContent: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: colors.black,
  },
});
