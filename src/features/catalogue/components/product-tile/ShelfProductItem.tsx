import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { getCurrentScreen, setCustomScreenInfo } from '@/analytics/reporting/screenState';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { useAppSelector } from '@/core/store/hooks';
import { FulfillmentOptionsAvailabilityList } from '@/features/fulfillment/components/availability/FulfillmentOptionsAvailabilityList';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { isStoreChosen } from '@/features/stores/state/storesSlice';
import type { ProductRoutes } from '@/navigation/routes';
import { getImageUrl } from '../../api/productUrls';
import type { Product } from '../../state/productRecords';
import { ShelfVehicleFitment } from '../fitment/ShelfVehicleFitment';
import { ProductInformationSection } from '../product-information/ProductInformationSection';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { ProductSubheader } from '../product-subheader/ProductSubheader';
import { TileBadge } from './TileBadge';
import { TilePrice } from './TilePrice';
import { TilePurchase } from './TilePurchase';

interface ShelfProductItemProps {
  item: Product;
  addMonetateEvent: AddMonetateEvent;
  /** Loads the prices of the list again. */
  onRetryDetails: () => void;
}

export const NO_DETAILS = "We couldn't load price and availability.";

/** Windows up to this width get smaller margins. */
const NARROW = 375;

const saveScreenInfo = () => setCustomScreenInfo('vehiclePreviousScreenInfo', getCurrentScreen());

/** The availability and the cart button, which load later than the rest of the tile. */
function Offer({ item, addMonetateEvent, onRetryDetails }: ShelfProductItemProps) {
  const hasStore = useAppSelector(isStoreChosen);
  if (item.hasNoSkuDetails)
    return <ListFailure text={NO_DETAILS} onRetry={onRetryDetails} isInset isSilent />;
  const hasFulfillmentOptions = hasStore && !item.configurableSku;
  return (
    <View style={[styles.offer, hasFulfillmentOptions && styles.fulfillmentOptions]}>
      {hasFulfillmentOptions && <FulfillmentOptionsAvailabilityList item={item} />}
      {!item.loadingSkuDetails && (
        <View style={styles.purchase}>
          <TilePurchase item={item} hasStore={hasStore} addMonetateEvent={addMonetateEvent} />
        </View>
      )}
    </View>
  );
}

/** A product in a list. The space for prices, ratings and stock is reserved, so that tiles don't move when these load. */
export const ShelfProductItem = memo(function ShelfProductItem(props: ShelfProductItemProps) {
  const { item } = props;
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  const { width } = useWindowDimensions();
  const vehicle = useAppSelector(getDefaultVehicle);

  const goToProductDetails = () =>
    navigation.navigate('ProductDetails', {
      seoUrl: item.seoUrl,
      skuNumber: item.skuNumber,
      title: item.name,
      imageUrl: item.imageUrl,
      crossReference: item.oemPartNumber,
      nddAvailable: item.nddAvailable,
      // If the ratings are missing, the product page loads them.
      ratings: item.ratingDistribution && {
        overallRating: item.overallRating ?? 0,
        totalReviewCount: item.totalReviewCount ?? 0,
        ratingDistribution: item.ratingDistribution,
      },
    });

  return (
    <View style={styles.tile}>
      <View style={styles.badges}>
        <TileBadge item={item} />
      </View>
      <View style={[styles.content, width <= NARROW && styles.narrow]}>
        <Pressable
          role="button"
          aria-label={item.name}
          onPress={goToProductDetails}
          style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
        >
          <KVImage source={{ uri: getImageUrl(item.imageUrl) }} style={styles.image} />
        </Pressable>
        <View style={styles.details}>
          <NativeTouchable
            onPress={goToProductDetails}
            attributes={{ accessibilityRole: 'link', accessibilityLabel: item.name }}
          >
            <Text testID={item.name} style={styles.name}>
              {item.name}
            </Text>
          </NativeTouchable>
          <ProductSubheader
            goToProductDetails={goToProductDetails}
            rating={item.overallRating}
            numberOfReviews={item.totalReviewCount}
            name={item.name}
            warranty={item.warranty}
            skuNumber={item.skuNumber}
            productNumber={item.partNumber}
            crossReference={item.oemPartNumber}
            loading={item.loadingSkuDetails}
            style={styles.subheader}
          />
          <TilePrice item={item} />
          <ProductInformationSection
            application={item.application}
            location={item.location}
            note={item.note}
          />
          <ShelfVehicleFitment
            vehicleName={vehicle?.displayName}
            onGoToYmme={saveScreenInfo}
            vehicleFitmentLabel={item.vehicleFitmentLabel}
            seoUrl={item.seoUrl}
            recordType={item.recordType}
          />
          <Offer {...props} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { paddingTop: 28, borderBottomWidth: 8, borderBottomColor: colors.gray2 },
  // Positioned absolutely in the margin, because one of the badges appears later, with the ratings.
  badges: { position: 'absolute', top: 0, left: 0, flexDirection: 'row', columnGap: 8 },
  content: { flexDirection: 'row', columnGap: 12, padding: 16, paddingTop: 0 },
  narrow: { paddingHorizontal: 12 },
  picture: {
    alignSelf: 'flex-start',
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 100,
    minWidth: 70,
    maxWidth: 100,
  },
  pressed: { opacity: 0.5 },
  // Without the aspect ratio, the placeholder of a missing picture would change the height.
  image: { width: '100%', aspectRatio: 1 },
  details: { flexGrow: 1, flexShrink: 1, flexBasis: 208, minWidth: 208 },
  name: { color: colors.black, fontSize: 14, fontWeight: '600', letterSpacing: 0.1, lineHeight: 21 },
  // Reserves the height of part numbers, stars and warranty.
  subheader: { minHeight: 63, marginTop: 4, marginBottom: 14 },
  offer: { minHeight: 53, marginTop: 12 },
  // Reserves the height of three options, one of them with two lines, and the button.
  fulfillmentOptions: { minHeight: 135 },
  purchase: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 'auto', paddingTop: 8 },
});
