/*
 * Loads the suggested items into local state and draws a card for each, with placeholders until
 * the answer arrives. The state tells three cases apart: undefined is still loading, null or an
 * empty list removes the whole section with its grey band, and a filled list shows the cards. What
 * a press does comes from useAddOns; the cards get callbacks already bound to their item.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { colors, ContentLoader } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { getCartAddOns, MAIN_CART_ADDONS } from '../../api/cartAddOns';
import type { CartAddOnItem } from '../../state/cartRecords';
import { ItemAddOn } from './ItemAddOn';
import { useAddOns } from './useAddOns';

/**
 * MAIN_CART_ADDONS is a comma-separated string. Each part gives one placeholder and serves as its
 * key.
 */
const skeletons = MAIN_CART_ADDONS.split(',');

/**
 * Follows the layout of ItemAddOn, so that little moves when the cards replace it: the height of
 * 82 is the card's minHeight, the picture of 44 is centred at (82 - 44) / 2 = 19, and the texts
 * start at 12 + 44 + 12 = 68.
 */
const Skeleton = () => (
  <ContentLoader animate height={82}>
    <Rect x={12} y={19} width={44} height={44} rx={4} />
    <Rect x={68} y={16} width={120} height={14} rx={2} />
    <Rect x={68} y={38} width={160} height={12} rx={2} />
    <Rect x={68} y={56} width={110} height={12} rx={2} />
  </ContentLoader>
);

interface AdditionalItemsListProps {
  /**
   * memo compares props by identity, so this function has to stay the same between renders for the
   * memo to help.
   */
  addMonetateEvent: AddMonetateEvent;
  /** Keeps snackbars above the panel at the bottom. */
  snackbarOffset: number;
}

/**
 * Suggests small items, or shows nothing when they can't be loaded. Memoized, because the cart renders several times
 * for each press.
 */
export const AdditionalItemsList = memo(function AdditionalItemsList({
  addMonetateEvent,
  snackbarOffset,
}: AdditionalItemsListProps) {
  const { onOpenPDP, onAdd } = useAddOns(addMonetateEvent, snackbarOffset);
  const [items, setItems] = useState<CartAddOnItem[] | null | undefined>();
  // The answer may come after a newer load has started or the list is gone, so it is stored only
  // if isCurrent() still agrees.
  useLoadForShopping(async (isCurrent) => {
    const loaded = await getCartAddOns();
    if (isCurrent()) setItems(loaded);
  });

  // For undefined, `items?.length === 0` is false, so loading goes on to the placeholders.
  if (items === null || items?.length === 0) return null;
  return (
    <View>
      <View style={styles.band} />
      <View style={styles.list}>
        {items ? (
          <>
            <Title role="heading">Items under $10</Title>
            {items.map((item) => (
              <ItemAddOn
                key={item.skuID}
                item={item}
                onOpenPDP={() => onOpenPDP(item)}
                onAdd={() => onAdd(item)}
              />
            ))}
          </>
        ) : (
          skeletons.map((sku) => <Skeleton key={sku} />)
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: { height: 8, marginTop: 24, backgroundColor: colors.gray1 },
  list: { gap: 12, padding: 16 },
});
