/*
 * Draws one ordered part as a single pressable card, with the rows for part number, warranty,
 * price and Prop 65 warning left out when they don't apply. The caller passes a plain item and a
 * flag for the whole order; nothing is fetched or kept in state here. A press goes to the
 * `ProductDetails` route first and is reported to analytics afterwards.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { PictureRow } from '@/components/kv-mobile-components/elements/PictureRow';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Overline, Title } from '@/components/kv-mobile-components/typography';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import {
  getWarrantyIcon,
  getWarrantyLabel,
} from '@/features/catalogue/components/warranty-badges/getWarrantyIcon';
import type { AccountRoutes } from '@/navigation/routes';

const PROP_65_MSG = 'WARNING: Cancer and Reproductive Harm www.P65Warnings.ca.gov';

/**
 * An empty `partNumber` or `warranty` and a price of 0 are acceptable: the cell then leaves out
 * that row or price instead of showing a blank.
 */
interface OrderedItem {
  price: number;
  productName: string;
  partNumber: string;
  quantity: number;
  imageUrl: string;
  /**
   * Marks the part itself. The warning also needs the `prop65` prop of the cell, so a marked part
   * in an order that goes elsewhere shows none.
   */
  prop65?: boolean;
  warranty?: string;
  skuNumber: string;
  /**
   * May be empty, like `skuNumber`. If either is, the cell is disabled, so `openProduct` runs only
   * with both filled.
   */
  detailsUrl: string;
}

interface ProductCellProps {
  item: OrderedItem;
  /** Whether the order goes to California, where some parts need a warning. */
  prop65: boolean;
}

/** An ordered part. Opens its product page. */
export function ProductCell({ item, prop65 }: ProductCellProps) {
  const navigation = useNavigation<NavigationProp<AccountRoutes>>();
  const { productName, partNumber, quantity, warranty, skuNumber, detailsUrl } = item;

  // The event needs a known screen, but the navigation doesn't: without a screen the product still
  // opens and only the report is skipped.
  function openProduct() {
    navigation.navigate('ProductDetails', { title: productName, skuNumber, seoUrl: detailsUrl });
    const screen = getCurrentScreen();
    if (screen)
      trackEvent('orderDetailsProductImage', {
        customLinkName: `${screen.pageType} orderDetailsProductImage `,
        productFindingMethod: 'Order History Interaction',
      });
  }

  // The `!!` matters in the conditions below: a bare 0 would be rendered as text outside a text
  // component, which React Native rejects. A price of 0 or NaN becomes `false` and shows nothing,
  // while 12.5 is passed on as '12.5'.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!detailsUrl || !skuNumber}
      onPress={openProduct}
      style={styles.cell}
    >
      <PictureRow
        picture={<KVImage source={{ uri: item.imageUrl }} resizeMode="contain" style={styles.picture} />}
        style={styles.part}
      >
        <Title size={5} numberOfLines={2}>
          {productName}
        </Title>
        {!!partNumber && <Body size={3}>Part #{partNumber}</Body>}
        {!!warranty && (
          <View accessible aria-label={warranty} style={styles.warranty}>
            {getWarrantyIcon(warranty)}
            <Body size={3}>{getWarrantyLabel(warranty)}</Body>
          </View>
        )}
        <View style={styles.price}>
          {!!item.price && <ProductPrice price={String(item.price)} smallFontSize={9} bigFontSize={19} />}
          <Body aria-label={`Quantity ${quantity}`}>QTY: {quantity}</Body>
        </View>
      </PictureRow>
      {prop65 && item.prop65 && (
        <View style={styles.warning}>
          <SharedIcon icon={KVIconList.mfWarning} size={16} color={colors.stateYellow} />
          <Overline style={styles.warningText}>{PROP_65_MSG}</Overline>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * `overflow: 'hidden'` clips the background of the warning strip to the rounded corners, and
 * `flex: 1` lets the warning wrap beside its icon.
 */
const styles = StyleSheet.create({
  cell: { borderWidth: 1, borderColor: colors.gray2, borderRadius: 8, overflow: 'hidden' },
  part: { padding: 12 },
  picture: { width: 88, height: 88 },
  warranty: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  warning: { flexDirection: 'row', gap: 8, padding: 12, backgroundColor: colors.gray1 },
  warningText: { flex: 1 },
});
