/*
 * Shows one saved part as a card, with links to remove it or move it to the cart. Both actions
 * dispatch a thunk that answers with whether it worked, and that answer picks the message. Neither
 * changes the list here: the card shows the item it is given. Each action notes the screen
 * reader's focus first and restores it last.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { Caption } from '@/components/kv-mobile-components/typography';
import { useAppDispatch } from '@/core/store/hooks';
import { CorePrice, ProductPrice } from '@/features/catalogue/components/ProductPrice';
import { openInTab } from '@/navigation/openInTab';
import { showAlert } from '@/platform/alert';
import { keepFocus } from '@/platform/screen-reader';
import { LineHeader } from '../../components/line/LineHeader';
import { LineLink } from '../../components/line/LineLink';
import { moveItemToCart } from '../../state/moveItemToCart';
import type { SavedOrderLineItem } from '../../state/saveForLaterSlice';
import { deleteSaveForLaterItem } from '../../state/saveForLaterThunks';
import { SaveForLaterVehicle } from './SaveForLaterVehicle';

const NOT_REMOVED = 'There was an error removing this Saved for Later item. Please try again later';

interface SaveForLaterItemProps {
  item: SavedOrderLineItem;
  addMonetateEvent: AddMonetateEvent;
}

/**
 * The upper part of the card, where a press opens the product page. The cart tab is passed along
 * with the product.
 */
function Product({ item }: { item: SavedOrderLineItem }) {
  const { skuDisplayName: name, unitPrice, listPrice, corePrice } = item;
  // The list price is struck through only for a part without a core price. A unit price of 40
  // against a list price of 50 shows 50 struck through, but with a core price of 10 only the 40
  // and the core price are shown.
  const isReduced = unitPrice < listPrice && !corePrice;
  const openPage = () =>
    openInTab('ProductDetails', {
      seoUrl: item.detailUrl,
      skuNumber: item.skuId,
      imageUrl: item.imageUrl,
      cartTab: 'SavedForLater',
    });
  return (
    <LineHeader name={name} imageUrl={item.imageUrl} onPress={openPage}>
      <SaveForLaterVehicle item={item} />
      {!!item.partNumber && <Caption>{`Part # ${item.partNumber}`}</Caption>}
      <View style={styles.prices}>
        <ProductPrice
          price={String(unitPrice)}
          strikethroughPrice={isReduced ? String(listPrice) : undefined}
          smallFontSize={12}
          bigFontSize={24}
        />
        <CorePrice price={String(corePrice)} style={styles.core} />
      </View>
    </LineHeader>
  );
}

export function SaveForLaterItem({ item, addMonetateEvent }: SaveForLaterItemProps) {
  const { skuDisplayName: name } = item;
  const dispatch = useAppDispatch();
  // Guards the move alone, so isMoving disables the Move to Cart link and leaves Remove as it is.
  const [runOne, isMoving] = useOneAtATime();
  const { showSnackbar } = useOrvexSnackbar();
  // Lifts both snackbars above the bottom inset: an inset of 34 gives a margin of 50.
  const style = { marginBottom: useSafeAreaInsets().bottom + 16 };

  // Focus is noted before the dispatch, because a successful removal can take this card and its
  // links off the screen. It is put back only after the snackbar or the alert has been requested.
  async function remove() {
    const restoreFocus = keepFocus();
    const isRemoved = await dispatch(deleteSaveForLaterItem({ item, trackAnalytics: true }));
    if (isRemoved) showSnackbar({ text: 'Item removed', style });
    else showAlert('Error', NOT_REMOVED);
    restoreFocus();
  }

  // A result that isn't true shows no message from here, unlike a failed removal. The buzz and the
  // snackbar belong to a completed move only.
  async function moveToCart() {
    const restoreFocus = keepFocus();
    const isMoved = await dispatch(moveItemToCart({ item, addMonetateEvent }));
    if (isMoved) showSnackbar({ text: 'Moved to cart', hapticFeedback: true, style });
    restoreFocus();
  }

  // An unavailable part can still be removed, but the notice stands in place of the link to move
  // it, so moveToCart can't be started for it.
  return (
    <View style={styles.card} testID="saved-item">
      <Product item={item} />
      <View style={styles.links}>
        <LineLink
          title="Remove"
          label={`Removes ${name} from save for later`}
          onPress={() => void remove()}
        />
        {item.available ? (
          <LineLink
            title="Move to Cart"
            label={`Moves ${name} to Cart`}
            disabled={isMoving}
            onPress={() => void runOne(moveToCart)}
          />
        ) : (
          <View role="alert" style={styles.unavailable}>
            <SharedIcon icon={KVIconList.mfAlert} size={16} color={colors.red4} />
            <Caption color={colors.red4}>This item is currently unavailable</Caption>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Prices and links may wrap, so a long price or large text moves to the next row instead of being
 * squeezed. The unavailable notice may shrink to fit its row.
 */
const styles = StyleSheet.create({
  card: {
    gap: 4,
    marginHorizontal: 16,
    padding: 12,
    paddingBottom: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
  },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  core: { marginBottom: 0 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  unavailable: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6, minHeight: 44 },
});
