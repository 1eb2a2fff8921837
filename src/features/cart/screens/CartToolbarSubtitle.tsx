/*
 * Shows the chosen store in the cart's toolbar and opens the store search when pressed. It has
 * three states: a known address, a placeholder bar while the customer is loading, and "Select a
 * store" when there is no address after that.
 */
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import { openStoreSearch } from '@/features/stores/components/storeActions';
import { getAddress } from '@/features/stores/state/storesSlice';

/**
 * Shared by the loading and the loaded state, so that the word looks the same in both.
 */
const Label = () => (
  <Caption maxFontSizeMultiplier={MAX_FONT_SCALE} color={colors.stateBlue}>
    Store:
  </Caption>
);

/** The store for pickup, with a link to change it. */
export function CartToolbarSubtitle() {
  const chosen = useAppSelector(getAddress);
  const isLoading = useIsCustomerLoading();
  const address = chosen || 'Select a store';

  function changeStore() {
    // Closes the keyboard before the search opens.
    Keyboard.dismiss();
    openStoreSearch();
  }

  // A known address is shown even while the customer is loading. Only a missing one has to wait,
  // so that "Select a store" doesn't flash up too early.
  if (!chosen && isLoading)
    return (
      <View style={styles.row}>
        <Label />
        <SkeletonBar style={styles.loading} />
      </View>
    );
  return (
    <Pressable
      role="link"
      aria-label={address}
      accessibilityHint="tap to change store"
      onPress={changeStore}
      hitSlop={{ top: 14, bottom: 14 }}
      style={styles.row}
    >
      <Caption numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE} color={colors.gray6}>
        <Label />
        {` ${address}`}
      </Caption>
      <SharedIcon icon={KVIconList.caretRight} size={14} color={colors.gray6} />
    </Pressable>
  );
}

/**
 * `maxWidth` keeps the row within the toolbar, where a long address is cut off after one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  loading: { width: 88, height: 12, marginHorizontal: 4 },
});
