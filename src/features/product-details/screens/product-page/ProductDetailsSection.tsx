/*
 * Shows the upper part of a product page in stages. The name and the pictures come from
 * `basicInfo` and don't wait for the product. Fitment, notes and delivery follow with the product,
 * and the purchase controls only with the prices. Until then, skeletons stand in for the missing
 * parts. Without a chosen store, the whole offer gives way to `LocalPricing`.
 */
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

/**
 * `PurchaseBlock` requires a product, but this section is also rendered without one, so the
 * property is replaced by an optional one. `Offer` combines both types, which makes it required
 * again.
 */
interface ProductDetailsSectionProps extends Omit<PurchaseBlockProps, 'product'> {
  product?: ProductDetails;
  /** Available before the product has loaded, and while it loads again. */
  basicInfo: Pick<ProductDetails, 'name' | 'images'>;
  /**
   * Separate from `product`, which can already be there while its prices are loading or have
   * failed.
   */
  prices: 'loading' | 'loaded' | 'failed';
  /** Null without any ratings, undefined while they load. */
  ratings?: ProductRatingSummary | null;
  /** Called when the customer presses the stars. */
  onRatingPress: () => void;
}

function Heading({
  product,
  basicInfo: { name },
  params,
  ratings,
  onRatingPress,
}: ProductDetailsSectionProps) {
  const vehicleId = useAppSelector(getDefaultVehicle)?.catalogVehicleId;
  // Null ratings become 0, while undefined is passed on as it is. That lets `ProductSubheader`
  // tell a product without ratings from ratings that are still loading. The share button needs the
  // loaded product as well as `seoUrl`.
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

/** Opens the notes about fitting the part. */
function AdditionalInfoLink({ product }: { product: ProductDetails }) {
  const navigation = useNavigation();
  const hasVehicle = !!useAppSelector(getDefaultVehicle);
  const { note, location, application } = product;
  // A note is reason enough for the link. The location and the application count only with a
  // vehicle: a product that has just a location shows no link until the customer has a default
  // vehicle.
  if (!note && !(hasVehicle && (location || application))) return null;
  return (
    <LinkButton
      title="Additional Info"
      onPress={() => navigation.navigate('AdditionalInfoBottomSheet', { product })}
    />
  );
}

/**
 * `prices` is taken out of the properties here, so `PurchaseBlock` doesn't receive it. It is
 * rendered only in the state 'loaded'.
 */
function Offer({ prices, ...purchase }: ProductDetailsSectionProps & PurchaseBlockProps) {
  const hasStore = useAppSelector(isStoreChosen);
  if (!hasStore) return <LocalPricing />;
  // The price block stays in all three states. After a failure it stands alone, with `reload` as
  // its way to try again.
  return (
    <>
      <PriceBlock product={purchase.product} prices={prices} onRetry={purchase.reload} />
      {prices === 'loading' && <PurchaseSkeleton />}
      {prices === 'loaded' && <PurchaseBlock {...purchase} />}
    </>
  );
}

/** The main part of the page: pictures, fitment, price and purchase. */
export function ProductDetailsSection(props: ProductDetailsSectionProps) {
  const { product, basicInfo, params } = props;
  const showsBonus = useAppSelector(getBonusRewardsBadge);
  // While the prices load, a bar keeps the place of the delivery badge, unless the route already
  // says that there is no next-day delivery. An undefined `nddAvailable` therefore shows the bar,
  // and false shows nothing. Afterwards only the product decides. `Offer` gets `product` again
  // after the spread, because only this variable is known to be defined here.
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
      <ProductMedia {...basicInfo} skuNumber={product?.skuNumber} />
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

/**
 * The card has no padding at its sides, so `ProductMedia` gets the full width. The heading and the
 * decision part bring their own 16 points.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 16, backgroundColor: colors.white },
  heading: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  name: { fontSize: 19 },
  noName: { width: '80%', height: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // Keeps space for the last line, the warranty, which loads with the price.
  subheader: { flexShrink: 1, minHeight: 67 },
  noBadge: { height: 32 },
  decision: { gap: 16, paddingHorizontal: 16 },
});
