/*
 * Renders the part of the product page where the customer buys, in one of two forms. A
 * configurable product gets a button that leads to its web page. For any other product, one cart
 * hook holds the quantity, the selected delivery method and the state of the button, and the
 * components below it show these values and call back into the hook. The selected method is also
 * copied into a ref owned by the caller, so that code outside this block can read it.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { Button, ExternalLink } from '@/design-system';
import { getQuantityLimit } from '@/features/cart/state/cartRecords';
import { QuantityCartButton } from '@/features/fulfillment/components/cart-buttons/QuantityCartButton';
import { QuantityCartModifierButton } from '@/features/fulfillment/components/cart-buttons/QuantityCartModifierButton';
import { FulfillmentOptionsGroup } from '@/features/fulfillment/components/options/FulfillmentOptionsGroup';
import { MaxQuantityWarning } from '@/features/fulfillment/components/quantity/MaxQuantityWarning';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import { useCartModification } from '@/features/fulfillment/state/useCartModification';
import type { ProductRoutes } from '@/navigation/routes';
import { getPageUrl } from '../../api/getPageUrl';
import type { ProductDetails } from '../../state/productDetailsRecords';

export interface PurchaseBlockProps {
  product: ProductDetails;
  /**
   * Supplies `seoUrl` for a configurable product, and the finding method with its details to the
   * cart analytics for any other.
   */
  params: ProductRoutes['ProductDetails'];
  /** Receives the chosen delivery method. As a ref, it doesn't render the page again. */
  selectedFulfillmentRef: RefObject<SkuFulfillmentOption | undefined>;
  addMonetateEvent: AddMonetateEvent;
  /** Loads price and stock again. */
  reload: () => void;
}

/** Custom-made parts are configured on the web site. */
function Customize({ seoUrl }: { seoUrl?: string }) {
  const navigation = useNavigation();
  const skuUrl = getPageUrl(seoUrl);
  // Without a page address the button would have nowhere to lead, so the caption is left out along
  // with it.
  if (!skuUrl) return null;
  return (
    <View style={styles.block}>
      <Button endIcon={ExternalLink} onPress={() => navigation.navigate('CustomizeItemView', { skuUrl })}>
        CUSTOMIZE
      </Button>
      <Caption>
        {
          'By pressing customize you will be redirected to Kestrova’s website to view all item options and purchase. '
        }
      </Caption>
    </View>
  );
}

function AddToCart({
  product,
  params: { productFindingMethod, productRecommendationTypeList, customLinkName },
  selectedFulfillmentRef,
  addMonetateEvent,
  reload,
}: PurchaseBlockProps) {
  // The recommendation types and the link name are reported only together with a finding method;
  // without one, the extra data is empty even if the route carries them. Passing `reload` as
  // `onRejected` lets a rejected change fetch price and stock anew.
  const cart = useCartModification({
    item: product,
    analyticsScreenName: 'PDP',
    analyticsExtraData: productFindingMethod
      ? { productFindingMethod, productRecommendationTypeList, customLinkName }
      : {},
    addMonetateEvent,
    onRejected: reload,
    isDeliveryShown: true,
  });
  const { selectedFulfillmentOpt: selected } = cart;
  // The ref is written after the render, and holds undefined while no method is selected. Its
  // readers must take `current` at the moment of use, since a write to it notifies nobody.
  useEffect(() => {
    selectedFulfillmentRef.current = selected;
  }, [selectedFulfillmentRef, selected]);
  return (
    <View style={styles.block}>
      <FulfillmentOptionsGroup
        item={product}
        itemQuantity={cart.quantity}
        selected={selected}
        onShippingTypeChange={cart.setSelectedFulfillmentOpt}
      />
      <View style={styles.button}>
        <QuantityCartButton
          large
          text={cart.buttonText}
          accessibilityLabel={cart.accessibilityLabel}
          onPress={cart.onCTAPress}
          loading={cart.loading}
          itemInCart={cart.itemInCart}
          disabled={!selected}
        >
          <QuantityCartModifierButton
            quantity={cart.quantity}
            maxQuantity={getQuantityLimit(cart.quantity, cart.maxQuantity)}
            loading={cart.loading}
            onLessPress={cart.subFromQuantity}
            onMorePress={cart.addToQuantity}
            onQtyPress={cart.onQtyPress}
          />
        </QuantityCartButton>
      </View>
      {cart.itemInCart && <Body style={styles.each}>{formatPrice(product.price)} each</Body>}
      <MaxQuantityWarning selectedFulfillmentOpt={selected} item={product} quantity={cart.quantity} />
    </View>
  );
}

/**
 * A configurable product never mounts `AddToCart`, so neither the cart hook nor the write to
 * `selectedFulfillmentRef` runs for it.
 */
export const PurchaseBlock = (props: PurchaseBlockProps) =>
  props.product.configurableSku ? <Customize seoUrl={props.params.seoUrl} /> : <AddToCart {...props} />;

const styles = StyleSheet.create({
  block: { gap: 12 },
  button: { flexDirection: 'row' },
  each: { textAlign: 'right' },
});
