import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body } from '@/components/kv-mobile-components/typography';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import type { CheckoutItem } from '../../state/checkoutRecords';

interface ProductThumbnailProps {
  item: CheckoutItem;
  /** Shown after the picture. */
  children?: ReactNode;
}

export const ProductThumbnail = ({ item, children }: ProductThumbnailProps) => (
  <>
    <View
      accessible
      role="img"
      aria-label={`${item.productName} quantity ${item.quantity}`}
      style={styles.box}
    >
      <KVImage
        source={{ uri: getImageUrl(item.imageUrl) }}
        resizeMode="contain"
        testID="product-image"
        style={styles.picture}
      />
      {item.quantity > 1 && (
        <View aria-hidden style={styles.badge}>
          <Body bold allowFontScaling={false} color={colors.white} style={styles.quantity}>
            {item.quantity}
          </Body>
        </View>
      )}
    </View>
    {children}
  </>
);

const styles = StyleSheet.create({
  box: { width: 50, height: 50, marginHorizontal: 6 },
  picture: { width: 50, height: 50 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    minWidth: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 7.5,
    backgroundColor: colors.black,
  },
  quantity: { fontSize: 10, lineHeight: 15 },
});
