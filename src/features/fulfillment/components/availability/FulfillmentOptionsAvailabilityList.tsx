/*
 * Turns the delivery options of a part into short rows, one for each shown option. The list picks
 * the options with `getShownOptions`, each entry adds the address and phone of the preferred
 * store, and the body chooses the row by `fulfillmentState`. The state decides alone, so it must
 * be set on an option before it gets here.
 */
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import { colors, ContentLoader } from '@/components/kv-mobile-components';
import { useAppSelector } from '@/core/store/hooks';
import type { CartProduct } from '@/features/cart/api/addProductToCart';
import { getPreferredStore } from '@/features/stores/state/storesSlice';
import { getShownOptions } from '../../state/deliveryChoice';
import { FulfillmentState, type SkuFulfillmentOption } from '../../state/fulfillmentRecords';
import { FulfillmentNDDIcon, FulfillmentSDDIcon } from '../fulfillmentIcons';
import {
  BOPUSInStock,
  BOPUSNearbyStores,
  CallToOrderAvailability,
  FulfillmentAvailable,
  FulfillmentUnavailable,
  HomeDeliveryAvailability,
} from './rows';

interface BodyProps {
  fulfillmentOption: SkuFulfillmentOption;
  item: CartProduct;
  storeAddress?: string;
  storePhone?: string;
}

/**
 * Gets the store's data as props and reads no state itself, so a caller can also use it with
 * another address or phone.
 */
export function FulfillmentOptionAvailabilityBody({
  fulfillmentOption: option,
  item,
  storeAddress,
  storePhone,
}: BodyProps) {
  switch (option.fulfillmentState) {
    case FulfillmentState.BopusInStock:
      return <BOPUSInStock showIcon storeAddress={storeAddress} color={colors.primaryBlack} />;
    case FulfillmentState.BopusNearbyStores:
      return (
        <BOPUSNearbyStores
          showIcon
          item={item}
          storeAddress={storeAddress}
          sisterStoreAvailable={option.sisterStoreAvailable}
          numberOfSisterStoreAvailable={option.numberOfSisterStoreAvailable}
          style={nearby}
        />
      );
    case FulfillmentState.BopusCallToOrder:
      return <CallToOrderAvailability storeAddress={storeAddress} storePhone={storePhone} />;
    case FulfillmentState.BopusNotAvailable:
      return <FulfillmentUnavailable showIcon storeAddress={storeAddress} />;
    // Both states share one row, and only `notAvailable` tells them apart.
    case FulfillmentState.SDD:
    case FulfillmentState.SDDNotAvailable:
      return (
        <FulfillmentAvailable
          boldLabel="Same Day"
          label="Delivery"
          notAvailable={option.fulfillmentState === FulfillmentState.SDDNotAvailable}
          icon={<FulfillmentSDDIcon />}
        />
      );
    case FulfillmentState.NDD:
      return (
        <FulfillmentAvailable
          boldLabel="Free Next Day"
          label="Delivery over $35"
          icon={<FulfillmentNDDIcon />}
        />
      );
    // Only this state passes a date on. The unavailable one below draws the same row without it.
    case FulfillmentState.SthInStock:
      return <HomeDeliveryAvailability estimatedDeliveryDate={option.estimatedDeliveryDate} />;
    case FulfillmentState.SthNotAvailable:
      return <HomeDeliveryAvailability />;
    // An option with a missing or unlisted state gets no row, so a new state needs its own case
    // here.
    default:
      return null;
  }
}

type AvailabilityProps = Pick<BodyProps, 'item'> & { fulfillmentOption?: SkuFulfillmentOption };

export function FulfillmentOptionAvailability({ fulfillmentOption, item }: AvailabilityProps) {
  // The hook runs before the early return, because React needs the same hooks in the same order on
  // each render.
  const store = useAppSelector(getPreferredStore);
  if (!fulfillmentOption) return null;
  return (
    <View testID="fulfillment-options-card">
      <FulfillmentOptionAvailabilityBody
        fulfillmentOption={fulfillmentOption}
        item={item}
        storeAddress={store?.address}
        storePhone={store?.phone}
      />
    </View>
  );
}

/**
 * Placeholder bars for the rows. The height matches the lowest bar, which starts at 76 and is 33
 * high: 76 + 33 = 109. Moving or enlarging it means changing both.
 */
const Skeleton = () => (
  <ContentLoader animate height={109}>
    <Rect x="0" y="0" rx="3" ry="3" width="44%" height="16" />
    <Rect x="0" y="28" rx="3" ry="3" width="44%" height="16" />
    <Rect x="0" y="48" rx="3" ry="3" width="44%" height="16" />
    <Rect x="0" y="76" rx="3" ry="3" width="30%" height="33" />
  </ContentLoader>
);

/** The delivery methods of a part as short rows, for a product tile. */
export function FulfillmentOptionsAvailabilityList({
  item,
}: {
  item?: CartProduct & { loadingSkuDetails?: boolean };
}) {
  // Checked before the options, so an item that already has some still shows the placeholder while
  // its details load.
  if (item?.loadingSkuDetails) return <Skeleton />;
  // A missing item or missing options count as an empty list, and the next line then draws nothing
  // at all, not even an empty container.
  const options = getShownOptions(item?.fulfillmentOptions ?? []);
  if (!item || options.length === 0) return null;
  return (
    <View style={styles.list}>
      {options.map((option, index) => (
        // Several options can have the same type.
        <FulfillmentOptionAvailability
          key={`${option.fulfillmentTypeId} ${index}`}
          fulfillmentOption={option}
          item={item}
        />
      ))}
    </View>
  );
}

/**
 * Styles for named elements of `BOPUSNearbyStores`, not for a single view. As a constant outside
 * the component, it stays the same object on each render.
 */
const nearby = { unavailableLabel: { marginBottom: 2 } };

const styles = StyleSheet.create({ list: { gap: 8 } });
