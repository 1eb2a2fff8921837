import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { ProductSubheader } from '@/features/catalogue/components/product-subheader/ProductSubheader';
import type { ProductDetails } from '@/features/catalogue/state/productDetailsRecords';
import { getAddress } from '@/features/stores/state/storesSlice';
import type { ProductRoutes } from '@/navigation/routes';
import { PDPVehicleFitment } from '../../components/fitment/PDPVehicleFitment';
import { ProductMedia } from '../../components/media/ProductMedia';
import { PriceBlock } from '../../components/price/PriceBlock';
import { ProductDetailsSkeletonLoader } from '../../components/ProductDetailsSkeletonLoader';

interface ProductDetailsSectionProps {
  /** What the customer has pressed told already. */
  known: ProductRoutes['ProductDetails'];
  product?: ProductDetails;
  prices: 'loading' | 'known' | 'failed';
  retryPrices?: () => void;
}

/** What a customer needs to decide: is it the right part, what does it cost, how soon can it be had. */
export function ProductDetailsSection({ known, product, prices, retryPrices }: ProductDetailsSectionProps) {
  const hasStore = useAppSelector((state) => !!getAddress(state));
  const { title = '', imageUrl, seoUrl = '' } = known;
  const name = product?.name ?? title;
  const images = product?.images ?? (imageUrl ? [imageUrl] : []);
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        {name ? (
          <Title role="heading" size={4} style={styles.name}>
            {name}
          </Title>
        ) : (
          <SkeletonBar style={styles.noName} />
        )}
        <ProductSubheader
          productNumber={product?.partNumber}
          skuNumber={product?.skuNumber}
          warranty={product?.warranty}
          goToProductDetails={() => {}}
          loading={!product}
          style={styles.subheader}
        />
      </View>
      <ProductMedia name={name} images={images} />
      {product ? (
        <View style={styles.decision}>
          <PDPVehicleFitment
            applyOutline
            vehicleFitmentLabel={product.vehicleFitmentLabel}
            recordType={product.recordType}
            seoUrl={seoUrl}
          />
          {hasStore && <PriceBlock product={product} prices={prices} onRetry={retryPrices} />}
        </View>
      ) : (
        <ProductDetailsSkeletonLoader
          testID="product-details-screen-activity-indicator"
          aria-label="Product details screen activity indicator"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 16, backgroundColor: colors.white },
  heading: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  name: { fontSize: 19 },
  noName: { width: '80%', height: 24 },
  // Its last line, the warranty, comes with the price.
  subheader: { minHeight: 67 },
  decision: { gap: 16, paddingHorizontal: 16 },
});
