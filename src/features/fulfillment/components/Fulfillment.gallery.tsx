/*
 * Provides sample views of the fulfillment components, keyed by a caption. Loading the module
 * first puts a preferred store into the app's store, then builds options and the items that carry
 * them. The views reuse these items, so a changed quantity or date shows up in several of them.
 * `Cards` and `Purchase` add the state that their components expect from a parent, so both respond
 * to presses.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { dayjs } from '@/core/dayjs';
import { dispatch } from '@/core/store/storeAccess';
import type { StoreDetails } from '@/features/stores/api/wire';
import { updatePreferredStore } from '@/features/stores/state/storesSlice';
import { prepareFulfillmentOptions } from '../state/fulfillmentOptions';
import { FulfillmentMethod, type SkuFulfillmentOption } from '../state/fulfillmentRecords';
import { FulfillmentOptionsAvailabilityList } from './availability/FulfillmentOptionsAvailabilityList';
import { QuantityCartButton } from './cart-buttons/QuantityCartButton';
import { QuantityCartModifierButton } from './cart-buttons/QuantityCartModifierButton';
import { FulfillmentOptionsGroup } from './options/FulfillmentOptionsGroup';
import { NextDayDeliveryBadge } from './options/NextDayDeliveryBadge';
import { MaxQuantityWarning } from './quantity/MaxQuantityWarning';
import { WheelPicker } from './quantity/WheelPicker';

const {
  STOREORDER: PICKUP,
  SAMEDAY: SAME_DAY,
  NEXTDAY: NEXT_DAY,
  ONLINEORDER: HOME,
  VDP,
} = FulfillmentMethod;

// The availability rows take the address and phone from the preferred store, not from props, so
// it's set before anything is drawn. The cast allows a store with just these three fields.
dispatch(
  updatePreferredStore({
    storeNumber: '2107',
    address1: '4415 dodge street',
    phoneNumber: '4025550142',
  } as unknown as StoreDetails),
);

/**
 * Pickup forms its own group, and other types fall into the group of home delivery. `more` is
 * spread last, so it can override any of these values. The cast covers fields that the samples
 * leave out.
 */
const option = (fulfillmentTypeId: number, availableQty: number, more: Partial<SkuFulfillmentOption> = {}) =>
  ({
    fulfillmentTypeId,
    groupTypeId: fulfillmentTypeId === PICKUP ? PICKUP : HOME,
    available: availableQty > 0,
    availableQty,
    ...more,
  }) as SkuFulfillmentOption;

/**
 * Counts from the moment the module loads, so the cut-off times lie ahead whenever the gallery is
 * opened.
 */
const inHours = (hours: number) => dayjs().add(hours, 'hour').format();
const pickup = option(PICKUP, 4);
/**
 * Nothing in stock here, so `available` is false, but three nearby stores have the part.
 */
const pickupNearby = option(PICKUP, 0, { sisterStoreAvailable: true, numberOfSisterStoreAvailable: 3 });
const sameDay = option(SAME_DAY, 4, { fullfillmentCutOffDate: inHours(3) });
/**
 * 2.1 hours are 126 minutes, so more than two hours remain for the first six minutes after
 * loading.
 */
const nextDay = option(NEXT_DAY, 5, {
  estimatedDeliveryDate: inHours(24),
  fullfillmentCutOffDate: inHours(2.1),
});
const home = option(HOME, 40, { estimatedDeliveryDate: 'Est. Delivery: Mar. 07' });
/**
 * Overrides the group, which would otherwise be that of home delivery, so the option sits with
 * pickup.
 */
const byPhone = option(VDP, 1, { groupTypeId: PICKUP });

/**
 * Runs the options through `prepareFulfillmentOptions`, as the components expect prepared options.
 * Without arguments, the item has none.
 */
const make = (...options: SkuFulfillmentOption[]) => ({
  name: 'Ceramic Brake Pads',
  skuNumber: '4711',
  fulfillmentOptions: prepareFulfillmentOptions(options),
});
const allOptions = make(pickup, sameDay, nextDay, home);
const onlyHome = make(pickupNearby, home);
const phone = make(pickup, byPhone);
const noOptions = make();

function Cards({ item, itemQuantity }: { item: typeof allOptions; itemQuantity?: number }) {
  const [selected, select] = useState<SkuFulfillmentOption>();
  return (
    <FulfillmentOptionsGroup
      item={item}
      itemQuantity={itemQuantity}
      selected={selected}
      onShippingTypeChange={select}
    />
  );
}

/**
 * A quantity of 0 means that the item isn't in the cart. The first press sets it to 1, and going
 * from 1 back to 0 brings "ADD TO CART" back. `wide` is a screen width less 32 for margins: 412
 * leaves 380, and 320 leaves 288.
 */
function Purchase({ large = true, wide = 412 }) {
  const [quantity, setQuantity] = useState(0);
  return (
    <View style={{ height: 90, maxWidth: wide - 32 }}>
      <QuantityCartButton
        large={large}
        text={quantity > 0 ? 'VIEW IN CART' : 'ADD TO CART'}
        accessibilityLabel="Add to cart Ceramic Brake Pads"
        itemInCart={quantity > 0}
        loading={false}
        onPress={() => setQuantity(1)}
      >
        <QuantityCartModifierButton
          quantity={quantity}
          maxQuantity={5}
          loading={false}
          onLessPress={() => setQuantity(quantity - 1)}
          onMorePress={() => setQuantity(quantity + 1)}
          onQtyPress={() => {}}
        />
      </QuantityCartButton>
    </View>
  );
}

/**
 * The quantities are chosen around the stock: 6 exceeds the 4 for pickup and same day and the 5
 * for next day, but not the 40 sent home. A quantity of 4 for pickup is exactly the stock.
 */
export default {
  'rows of a tile': (
    <View style={{ gap: 24, maxWidth: 260 }}>
      {[allOptions, onlyHome, phone, noOptions].map((item, index) => (
        <FulfillmentOptionsAvailabilityList key={index} item={item} />
      ))}
      <FulfillmentOptionsAvailabilityList item={{ ...allOptions, loadingSkuDetails: true }} />
    </View>
  ),
  'cards: everything': <Cards item={allOptions} itemQuantity={1} />,
  'cards: more than the store has': <Cards item={allOptions} itemQuantity={6} />,
  'cards: only sent home': <Cards item={onlyHome} />,
  'cards: by phone': <Cards item={phone} />,
  'cards: nothing': <Cards item={noOptions} />,
  badge: <NextDayDeliveryBadge />,
  'the button of a product page': <Purchase />,
  'the same on a narrow phone': <Purchase wide={320} />,
  'the button of a tile': <Purchase large={false} wide={269} />,
  warnings: (
    <View>
      <MaxQuantityWarning quantity={1} item={noOptions} />
      <MaxQuantityWarning quantity={4} item={allOptions} selectedFulfillmentOpt={pickup} />
      <MaxQuantityWarning quantity={6} item={allOptions} selectedFulfillmentOpt={home} />
    </View>
  ),
  wheel: (
    <WheelPicker
      initialValue={3}
      values={Array.from({ length: 12 }, (_, value) => ({
        value,
        label: value === 11 ? 'Max 11' : String(value),
      }))}
    />
  ),
};
