/*
 * Exports named examples of BundleConstraintItem, one for each look that the slot can have. Slot
 * fills in a complete constraint, so that an example states only what differs from the defaults.
 */
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { dispatch } from '@/core/store/storeAccess';
import type { DealSku } from '../state/dealRecords';
import type { DealAnalyticsData } from '../state/dealRoutes';
import { BundleConstraintItem } from './BundleConstraintItem';

// Runs when the module loads, before an example renders. The swap button also needs more than one
// SKU, so the default of a single one leaves it out.
dispatch(setMonetateFlagsState({ useSwapItems: true }));

interface SlotProps {
  sku?: Partial<DealSku>;
  minQty?: number;
  skus?: string[];
  currentItem?: boolean;
  selected?: boolean;
}

/**
 * The rest props carry currentItem and selected. Where an example omits selected, it stays
 * undefined and no radio button appears. The sku is spread last so that its values replace the
 * defaults.
 */
const Slot = ({ sku, minQty = 1, skus = ['1'], ...choice }: SlotProps) => (
  <BundleConstraintItem
    {...choice}
    constraint={{
      id: '1',
      skus,
      minQty,
      selectedSku: {
        id: '1',
        productId: '1',
        productBrandName: 'Clearlane',
        originalPartType: '1',
        productTotalPrice: 22.5,
        discountPrice: 0,
        productImageUrl: '',
        description: 'Clearlane Hybrid Wiper Blade, 26 in.',
        productPartNumber: 'CL113696',
        ...sku,
      },
    }}
    dealId="1"
    dealDetails={{ deals: {}, constraints: {} }}
    dealAnalyticsData={{} as DealAnalyticsData}
  />
);

/**
 * The prices work against the default productTotalPrice of 22.5: a discountPrice of 18.39 shows
 * both prices, and one of 22.5 makes the part free.
 */
export default {
  'without a price of its own': <Slot />,
  'two of the same': <Slot minQty={2} sku={{ discountPrice: 18.39 }} />,
  free: <Slot sku={{ discountPrice: 22.5 }} />,
  'long texts, with others to choose from': (
    <Slot
      skus={['1', '2']}
      sku={{
        description: 'Northway Extended Full Synthetic Motor Oil for High Mileage Engines, 0W-20, 5 Quart',
        productPartNumber: 'NOR-325144-0W20-5QT',
        locationFilter: 'Front Left Outer Lower',
        productTotalPrice: 1299.5,
        discountPrice: 1049.99,
      }}
    />
  ),
  'to be chosen': (
    <>
      <Slot currentItem selected />
      <Slot selected={false} />
    </>
  ),
};
