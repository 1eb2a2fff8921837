/*
 * Draws one delivery option as an icon beside a title, a subtitle and a cost. The type id picks
 * the icon and the title, while the state picks the subtitle and goes to the cost.
 * FulfillmentOption reads the preferred store once and hands its address and phone down. Its
 * notAvailable flag overrules the state: it greys the icon and title, replaces the subtitle and
 * hides the cost.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import type { CartProduct } from '@/features/cart/api/addProductToCart';
import { getPreferredStore } from '@/features/stores/state/storesSlice';
import {
  FulfillmentMethod,
  FulfillmentState,
  type SkuFulfillmentOption,
} from '../../state/fulfillmentRecords';
import {
  getFulFillmentTextByID,
  isFulfillmentOptionAvailable,
  isNewSTHFulfillments,
} from '../../state/fulfillmentTypes';
import {
  BOPUSInStock,
  BOPUSNearbyStores,
  EstimatedDelivery,
  FulfillmentUnavailable,
} from '../availability/rows';
import {
  FulfillmentBoxIcon,
  FulfillmentSameDayIcon,
  FulfillmentStoreIcon,
  FulfillmentTruckIcon,
} from '../fulfillmentIcons';
import { CallToStore, DeliveryCutOffText, FulfillmentDeliveryCost, SDDCutOffText } from './cutOffTexts';

/**
 * Used by both the icon and the title, so that they turn grey together.
 */
const getTint = (notAvailable?: boolean) => (notAvailable ? colors.gray7 : colors.black);

interface IconProps {
  fulfillmentTypeId: number;
  notAvailable?: boolean;
}

export function FulfillmentIcon({ fulfillmentTypeId, notAvailable }: IconProps) {
  const color = getTint(notAvailable);
  // Home delivery is recognised by a function and not by a single id, so it can't be a case below.
  // An id accepted here never reaches the switch.
  if (isNewSTHFulfillments({ fulfillmentType: fulfillmentTypeId }))
    return <FulfillmentBoxIcon color={color} />;
  switch (fulfillmentTypeId) {
    case FulfillmentMethod.NEXTDAY:
      return <FulfillmentTruckIcon color={color} />;
    case FulfillmentMethod.SAMEDAY:
      return <FulfillmentSameDayIcon color={color} />;
    case FulfillmentMethod.STOREORDER:
      return <FulfillmentStoreIcon color={color} />;
    // An unknown type gets no icon. The box around it keeps its width, so the title still lines up
    // with those of other options.
    default:
      return null;
  }
}

export const FulfillmentTitle = ({
  fulfillmentId,
  notAvailable,
}: {
  fulfillmentId: number;
  notAvailable?: boolean;
}) => (
  <Title size={5} color={getTint(notAvailable)}>
    {getFulFillmentTextByID(fulfillmentId)}
  </Title>
);

/**
 * Size 2 fits the other subtitles; EstimatedDelivery alone would use 3.
 */
export const StandardDelivery = ({ estimatedDeliveryDate = '' }: { estimatedDeliveryDate?: string }) => (
  <EstimatedDelivery size={2} estimatedDeliveryDate={estimatedDeliveryDate} />
);

interface SubtitleProps {
  item: CartProduct;
  fulfillmentOption: SkuFulfillmentOption;
  storeAddress?: string;
  storePhone?: string;
  /**
   * Lets the parent rule out an option whose own state is fine, for example when the store has
   * fewer pieces than the customer wants.
   */
  notAvailable?: boolean;
}

export function FulfillmentSubtitle({
  item,
  fulfillmentOption: option,
  storeAddress,
  storePhone,
  notAvailable,
}: SubtitleProps) {
  // Either reason is enough, and this check must come before the switch, or a ruled out option
  // would still show its date or store. No address is passed, so FulfillmentUnavailable takes its
  // short form, which also carries the testID.
  if (notAvailable || !isFulfillmentOptionAvailable(option.fulfillmentState))
    return (
      <FulfillmentUnavailable
        size={2}
        testID="not-available-caption"
        accessibilityLabel="not-available-caption"
      />
    );
  // Goes by state and not by type, because store pickup alone has three states with different
  // rows.
  switch (option.fulfillmentState) {
    case FulfillmentState.SthInStock:
      return <StandardDelivery estimatedDeliveryDate={option.estimatedDeliveryDate} />;
    case FulfillmentState.SDD:
      return <SDDCutOffText fullfillmentCutOffDate={option.fullfillmentCutOffDate} />;
    case FulfillmentState.NDD:
      return (
        <DeliveryCutOffText
          calculatedDate={option.estimatedDeliveryDate}
          fullfillmentCutOffDate={option.fullfillmentCutOffDate}
        />
      );
    case FulfillmentState.BopusInStock:
      // No showIcon, because FulfillmentOption already draws the larger store icon on the left.
      return <BOPUSInStock size={2} storeAddress={storeAddress} />;
    case FulfillmentState.BopusNearbyStores:
      return (
        <BOPUSNearbyStores
          size={2}
          item={item}
          storeAddress={storeAddress}
          sisterStoreAvailable={option.sisterStoreAvailable}
          numberOfSisterStoreAvailable={option.numberOfSisterStoreAvailable}
        />
      );
    case FulfillmentState.BopusCallToOrder:
      return <CallToStore storeAddress={storeAddress} storePhone={storePhone} />;
    // A state without a case leaves out the subtitle only; the title remains.
    default:
      return null;
  }
}

interface FulfillmentOptionProps {
  fulfillmentOption?: SkuFulfillmentOption | null;
  item: CartProduct;
  notAvailable?: boolean;
}

/** A delivery method with its delivery time and its cost. */
export function FulfillmentOption({ fulfillmentOption, item, notAvailable }: FulfillmentOptionProps) {
  // Hooks must run in the same order in each render, so this stays above the early return.
  const store = useAppSelector(getPreferredStore);
  // Null and undefined both draw nothing, so callers needn't check first.
  if (!fulfillmentOption) return null;
  const { fulfillmentTypeId, fulfillmentState } = fulfillmentOption;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <FulfillmentIcon fulfillmentTypeId={fulfillmentTypeId} notAvailable={notAvailable} />
      </View>
      <View style={styles.texts}>
        <FulfillmentTitle fulfillmentId={fulfillmentTypeId} notAvailable={notAvailable} />
        <FulfillmentSubtitle
          item={item}
          fulfillmentOption={fulfillmentOption}
          storeAddress={store?.address}
          storePhone={store?.phone}
          notAvailable={notAvailable}
        />
        {!notAvailable && <FulfillmentDeliveryCost fulfillmentState={fulfillmentState} />}
      </View>
    </View>
  );
}

/**
 * The icon column is 26 wide, like the truck, the widest icon. The others are 24 and get centred,
 * so all titles start at the same place.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 12 },
  icon: { width: 26, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
});
