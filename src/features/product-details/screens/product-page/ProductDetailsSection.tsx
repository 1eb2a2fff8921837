import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { hasBonusRewards } from '@/analytics/payloads/screenData';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Title } from '@/components/kv-mobile-components/typography';
import { getBonusRewardsBadge } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import { ProductSubheader } from '@/features/catalogue/components/product-subheader/ProductSubheader';
import { NextDayDeliveryBadge } from '@/features/fulfillment/components/options/NextDayDeliveryBadge';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { ProductRatingSummary } from '@/features/reviews/state/reviewRecords';
import { BonusRewardsBanner } from '@/features/rewards/components/BonusRewardsBanner';
import { LocalPricing } from '@/features/stores/components/LocalPricing';
import { isStoreChosen } from '@/features/stores/state/storesSlice';
import { ProductMedia } from '../../components/media/ProductMedia';
import { PDPVehicleFitment } from '../../components/PDPVehicleFitment';
import { PriceBlock } from '../../components/price/PriceBlock';
import {
  ProductDetailsSkeletonLoader,
  PurchaseSkeleton,
} from '../../components/ProductDetailsSkeletonLoader';
import { ShareButton } from '../../components/sharing/ShareButton';
import type { ProductDetails } from '../../state/productDetailsRecords';
import { PurchaseBlock, type PurchaseBlockProps } from './PurchaseBlock';

interface ProductDetailsSectionProps extends Omit<PurchaseBlockProps, 'product'> {
  product?: ProductDetails;
  /** There before the product is, and while it is asked for again. */
  known: Pick<ProductDetails, 'name' | 'images'>;
  prices: 'loading' | 'known' | 'failed';
  /** Null when nobody has rated it, and undefined as long as that isn't known. */
  ratings?: ProductRatingSummary | null;
  /** The customer wants to know what others think. */
  onRatingPress: () => void;
}

function Heading({ product, known: { name }, params, ratings, onRatingPress }: ProductDetailsSectionProps) {
  const vehicleId = useAppSelector(getDefaultVehicle)?.catalogVehicleId;
  return (
    <View style={styles.heading}>
      {name ? (
        <Title role="heading" style={styles.name}>
          {name}
        </Title>
      ) : (
        <SkeletonBar style={styles.noName} />
      )}
      <View style={styles.row}>
        <ProductSubheader
          productNumber={product?.partNumber}
          skuNumber={product?.skuNumber}
          crossReference={params.crossReference}
          rating={ratings === null ? 0 : ratings?.overallRating}
          numberOfReviews={ratings?.totalReviewCount}
          warranty={product?.warranty}
          goToProductDetails={onRatingPress}
          name={name}
          loading={!product}
          style={styles.subheader}
        />
        {product && params.seoUrl && (
          <ShareButton seoUrl={params.seoUrl} productName={product.name} catalogVehicleId={vehicleId} />
        )}
      </View>
    </View>
  );
}

/** Where the part goes, and what else to know before it is fitted. */
function AdditionalInfoLink({ product }: { product: ProductDetails }) {
  const navigation = useNavigation();
  const hasVehicle = !!useAppSelector(getDefaultVehicle);
  const { note, location, application } = product;
  if (!note && !(hasVehicle && (location || application))) return null;
  return (
    <LinkButton
      title="Additional Info"
      onPress={() => navigation.navigate('AdditionalInfoBottomSheet', { product })}
    />
  );
}

function Offer({ prices, ...purchase }: ProductDetailsSectionProps & PurchaseBlockProps) {
  const hasStore = useAppSelector(isStoreChosen);
  if (!hasStore) return <LocalPricing />;
  return (
    <>
      <PriceBlock product={purchase.product} prices={prices} onRetry={purchase.reload} />
      {prices === 'loading' && <PurchaseSkeleton />}
      {prices === 'known' && <PurchaseBlock {...purchase} />}
    </>
  );
}

/** What a customer needs to decide: is it the right part, what does it cost, how soon can it be had. */
export function ProductDetailsSection(props: ProductDetailsSectionProps) {
  const { product, known, params } = props;
  const showsBonus = useAppSelector(getBonusRewardsBadge);
  return (
    <View style={styles.card}>
      <Heading {...props} />
      {product && showsBonus && hasBonusRewards(product) && (
        <BonusRewardsBanner
          bonusRewards={product.bonusRewardsAmount}
          bonusRewardsTitle={product.bonusRewardCopy}
          bonusRewardsContent={product.bonusRewardLegal}
        />
      )}
      <ProductMedia {...known} skuNumber={product?.skuNumber} />
      {product ? (
        <View style={styles.decision}>
          <PDPVehicleFitment
            applyOutline
            vehicleFitmentLabel={product.vehicleFitmentLabel}
            recordType={product.recordType}
            seoUrl={params.seoUrl ?? ''}
          />
          <AdditionalInfoLink product={product} />
          {props.prices === 'loading'
            ? params.nddAvailable !== false && <SkeletonBar style={styles.noBadge} />
            : product.nddAvailable && <NextDayDeliveryBadge />}
          <Offer {...props} product={product} />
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
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // Its last line, the warranty, comes with the price.
  subheader: { flexShrink: 1, minHeight: 67 },
  noBadge: { height: 32 },
  decision: { gap: 16, paddingHorizontal: 16 },
});
