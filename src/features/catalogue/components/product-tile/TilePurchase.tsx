import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { useAppDispatch } from '@/core/store/hooks';
import { Button, ExternalLink } from '@/design-system';
import { QuantityCartButton } from '@/features/fulfillment/components/cart-buttons/QuantityCartButton';
import { useCartModification } from '@/features/fulfillment/state/useCartModification';
import type { Product } from '../../state/productRecords';
import { refreshOffer } from '../../state/skuDetailsThunks';
import { useIsOnSearchResults } from './useIsOnSearchResults';

interface TilePurchaseProps {
  item: Product;
  hasStore: boolean;
  addMonetateEvent: AddMonetateEvent;
}

/** Windows up to this width get a smaller button text. */
const TINY = 320;

const partTypeData = { customLinkName: 'Visual-Categories:Add_to_cart' };

/** Opens the web site, where made-to-order products are configured. */
function CustomizeButton({ item }: { item: Product }) {
  const navigation = useNavigation();
  const skuUrl = `${ServiceModuleBridge.kvUrl}${item.seoUrl}`;
  return (
    <Button
      endIcon={ExternalLink}
      onPress={() => navigation.navigate('CustomizeItemView', { skuUrl })}
      style={[styles.place, styles.round]}
    >
      CUSTOMIZE
    </Button>
  );
}

function CartButton({ item, hasStore, addMonetateEvent }: TilePurchaseProps) {
  const { params } = useRoute();
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const { productFindingMethod } = (params ?? {}) as { productFindingMethod?: string };
  const cart = useCartModification({
    item,
    addMonetateEvent,
    analyticsScreenName: useIsOnSearchResults() ? 'NewSearch' : 'Shelf',
    analyticsExtraData: productFindingMethod === ProductFindingMethod.VisualSearch ? partTypeData : {},
    onRejected: () => void dispatch(refreshOffer(item.skuNumber)),
  });
  return (
    <QuantityCartButton
      onPress={cart.onCTAPress}
      text={cart.buttonText}
      accessibilityLabel={cart.accessibilityLabel}
      loading={cart.loading}
      itemInCart={cart.itemInCart}
      style={styles.place}
      disabled={!cart.selectedFulfillmentOpt || !hasStore}
      buttonStyle={styles.round}
      textStyle={width <= TINY && styles.tiny}
    />
  );
}

export const TilePurchase = (props: TilePurchaseProps) =>
  props.item.configurableSku ? <CustomizeButton item={props.item} /> : <CartButton {...props} />;

const styles = StyleSheet.create({
  place: { flexGrow: 1, maxWidth: 237 },
  round: { borderRadius: 24 },
  tiny: { fontSize: 12 },
});
