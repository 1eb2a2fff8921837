import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { Checkbox } from '@/design-system';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import type { ProductRoutes } from '@/navigation/routes';
import type { CompleteTheJobItem } from '../../api/completeTheJob';

interface CompleteTheJobCardProps {
  /** Without an item, the card is an empty placeholder. */
  item?: CompleteTheJobItem;
  /** The product of the page. */
  isMainItem?: boolean;
  onSelect: (sku: string) => void;
  isSelected: boolean;
  /** The part is already in the cart. */
  isDisabled: boolean;
  focusRef?: Ref<View>;
  style?: StyleProp<ViewStyle>;
}

export function CompleteTheJobCard({
  item,
  isMainItem = false,
  onSelect,
  isSelected,
  isDisabled,
  focusRef,
  style,
}: CompleteTheJobCardProps) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  if (!item) return <View style={[styles.card, styles.filler, style]} />;

  const { skuId, productName = '', productImageUrl = '', seoUrl, price } = item;
  const toggle = () => !isDisabled && onSelect(skuId);
  const isMarked = isDisabled || isSelected;
  const open = () =>
    navigation.push('ProductDetails', {
      seoUrl,
      skuNumber: skuId,
      title: productName,
      imageUrl: productImageUrl,
    });

  const checkbox = (
    <Checkbox
      value={skuId}
      ariaLabel={productName}
      checked={isMarked}
      disabled={isDisabled}
      onToggle={toggle}
      attributes={{ testID: `ctj-checkbox-${isMarked ? 'selected' : 'deselected'}`, hitSlop: 15 }}
    />
  );
  return (
    <View style={[styles.card, style]}>
      {isMainItem && (
        <View style={styles.header}>
          <Body bold size={3}>
            Currently viewing
          </Body>
          {checkbox}
        </View>
      )}
      <Pressable
        ref={focusRef}
        testID="ctj-item"
        role={isMainItem ? undefined : 'button'}
        aria-label={`${isMainItem ? 'Currently viewing' : ''} ${productName} price $${price}`}
        accessibilityHint={isMainItem ? undefined : 'Navigates to this products detail page.'}
        onAccessibilityTap={toggle}
        onPress={isMainItem ? undefined : open}
        style={styles.product}
      >
        <KVImage
          testID="ctj-product-image"
          source={{ uri: getImageUrl(productImageUrl) }}
          resizeMode="contain"
          style={[isMainItem ? styles.mainPicture : styles.picture, !isMarked && styles.unselected]}
        />
        <Body
          aria-hidden
          size={3}
          numberOfLines={2}
          testID="ctj-product-name"
          color={isMarked ? undefined : colors.gray6}
          style={styles.name}
        >
          {productName}
        </Body>
        <Body aria-hidden bold color={colors.gray6} style={!isMarked && styles.fainter}>
          {formatPrice(price)}
        </Body>
      </Pressable>
      {!isMainItem && <View style={styles.corner}>{checkbox}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 120,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
  },
  filler: { borderColor: colors.gray1, backgroundColor: colors.gray1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  product: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 48, height: 48 },
  mainPicture: { width: '100%', maxHeight: 120, aspectRatio: 1 },
  name: { textAlign: 'center' },
  unselected: { opacity: 0.5 },
  fainter: { opacity: 0.8 },
  corner: { position: 'absolute', top: 0, left: 0, width: 40, height: 40, padding: 8 },
});
