/*
 * Shows one suggested part as a link to its product page, next to a button that adds it to the
 * cart. The add goes through useCartModification, and its outcome is reported to the parent with
 * setError, so the message can stand outside the row. When the mini cart shouldn't be opened, a
 * successful add turns the button from ADD into VIEW, is announced, and is followed by a fresh
 * read of the cart. The finding method travels along to both analytics and the product page.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCurrentScreen } from '@/analytics';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { getCurrentScreenName } from '@/analytics/screens/getCurrentScreenName';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Caption } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { Button, Cart, Text } from '@/design-system';
import { createIcon } from '@/design-system/icons/createIcon';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import { useCartModification } from '@/features/fulfillment/state/useCartModification';
import { ProductRating } from '@/features/reviews/components/ProductRating';
import { openInTab } from '@/navigation/openInTab';
import type { RootRoutes } from '@/navigation/routes';
import { announce, keepFocus } from '@/platform/screen-reader';
import type { CartProduct } from '../../api/addProductToCart';
import { getCartItems } from '../../api/getCartItems';
import { getQuantityLimit } from '../../state/cartRecords';

const AddToCart = createIcon('AddToCart', {
  shape:
    'M11 9H13V6H16V4H13V1H11V4H8V6H11M7 18C5.9 18 5 18.9 5 20S5.9 22 7 22 9 21.1 9 20 8.1 18 7 18M17 18C15.9 18 15 18.9 15 20S15.9 22 17 22 19 21.1 19 20 18.1 18 17 18M7.2 14.8V14.7L8.1 13H15.5C16.2 13 16.9 12.6 17.2 12L21.1 5L19.4 4L15.5 11H8.5L4.3 2H1V4H3L6.6 11.6L5.2 14C5.1 14.3 5 14.6 5 15C5 16.1 5.9 17 7 17H19V15H7.4C7.3 15 7.2 14.9 7.2 14.8Z',
});

/**
 * Only these two are accepted, because getReportData tests for Certona alone and reports
 * everything else, a missing method included, as Affinity. A third method would need its own case
 * there.
 */
type Finding = typeof ProductFindingMethod.Certona | typeof ProductFindingMethod.Affinity;

/** Tells analytics where the part was found. */
const getReportData = (findingMethod?: Finding) => ({
  productRecommendationTypeList:
    findingMethod === ProductFindingMethod.Certona ? ['Customers Also Bought'] : ['Affinity'],
  customLinkName: `${getCurrentScreen()?.pageType}-minicart:Add_to_Cart`,
  productFindingMethod:
    findingMethod === ProductFindingMethod.Certona ? 'Product Recomendations' : 'Complete the Job',
});

interface MiniCartListItemProps {
  item: CartProduct;
  /**
   * True unless given. With false the row stays on screen after an add and switches its own
   * button.
   */
  shouldOpenMiniCart?: boolean;
  /** Called with whether the last add has failed. */
  setError: (hasFailed: boolean) => void;
  /**
   * Left out of the product page's parameters altogether when it isn't given.
   */
  productFindingMethod?: Finding;
}

/** A suggested part, with a button to add it. */
export function MiniCartListItem({
  item,
  shouldOpenMiniCart = true,
  setError,
  productFindingMethod,
}: MiniCartListItemProps) {
  // VIEW replaces the screen this row stands on, so the cart takes its place in the stack.
  const navigation = useNavigation<StackNavigationProp<RootRoutes>>();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const { addToCart, loading, quantity, maxQuantity } = useCartModification({
    item,
    shouldOpenMiniCart,
    analyticsScreenName: getCurrentScreenName(),
    analyticsExtraData: getReportData(productFindingMethod),
    addMonetateEvent: (event) => addMonetateEvent(event, true),
  });
  // Nothing sets this back to false. After one successful add the row offers VIEW for as long as
  // it stays mounted.
  const [isAdded, setIsAdded] = useState(false);
  const isStacked = useIsStacked();
  // The limit is worked out from the quantity already in the cart as well as the maximum. Reaching
  // it is enough: with a limit of 4, a quantity of 4 disables ADD.
  const isFull = quantity >= getQuantityLimit(quantity, maxQuantity);

  // The error is cleared before the request, so a retry doesn't run under the message of the
  // previous try, and is then set from the result. A failed add leaves ADD in place for another
  // try. After a success with shouldOpenMiniCart the function stops, because the row's own
  // confirmation is meant for a row that stays in view.
  async function add() {
    if (loading || isFull) return;
    setError(false);
    const hasWorked = await addToCart();
    setError(!hasWorked);
    if (!hasWorked || shouldOpenMiniCart) return;
    // Must come before setIsAdded: the two buttons have different keys, so the switch unmounts the
    // one that was pressed, and the focus on it would be lost.
    const restoreFocus = keepFocus();
    setIsAdded(true);
    announce(`${item.name} added to cart`);
    restoreFocus();
    // Comes last, so that the switch to VIEW and the announcement don't wait for the cart to be
    // read.
    await getCartItems();
  }

  const openProduct = () =>
    openInTab('ProductDetails', {
      seoUrl: item.seoUrl,
      skuNumber: item.skuNumber,
      ...(productFindingMethod && { productFindingMethod }),
    });

  // The stacked layout puts the button below the product instead of beside it.
  return (
    <View style={[styles.row, isStacked && styles.column]}>
      <NativeTouchable
        onPress={openProduct}
        style={[styles.product, isStacked ? styles.aboveButton : styles.besideButton]}
        attributes={{ accessibilityRole: 'link' }}
      >
        <KVImage source={{ uri: getImageUrl(item.imageUrl ?? '') }} style={styles.image} />
        <View style={styles.texts}>
          <Text weight="bold">{formatPrice(item.price)}</Text>
          <ProductRating skuNumber={item.skuNumber} />
          <Caption numberOfLines={2}>{item.name}</Caption>
        </View>
      </NativeTouchable>
      {isAdded ? (
        // With different keys, a press that begins on one button can't end on the other.
        <Button
          key="view"
          variant="pill"
          startIcon={Cart}
          iconColor="on-primary"
          loading={loading}
          onPress={() => navigation.replace('PurchaseModal')}
          attributes={{ accessibilityLabel: `View ${item.name} in cart` }}
        >
          VIEW
        </Button>
      ) : (
        <Button
          key="add"
          variant="pill-secondary"
          startIcon={AddToCart}
          disabled={isFull}
          loading={loading}
          onPress={() => void add()}
          attributes={{ accessibilityLabel: `Add to cart ${item.name}` }}
        >
          ADD
        </Button>
      )}
    </View>
  );
}

/**
 * Beside the button, the product takes the width that is left. In a column the row aligns its
 * children to the right edge, so the product has to stretch itself to keep the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  column: { flexDirection: 'column', alignItems: 'flex-end' },
  aboveButton: { alignSelf: 'stretch' },
  besideButton: { flex: 1 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  image: { width: 44, height: 44, backgroundColor: colors.white },
  texts: { flex: 1, gap: 2 },
});
