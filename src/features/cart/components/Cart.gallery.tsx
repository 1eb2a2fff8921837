/*
 * Exports an object that pairs labels with ready elements, which show cart components in states
 * picked by fixed sample data. Small builders fill in the props that stay the same, so an entry
 * states just what sets it apart. The callbacks do nothing, except that the quantity field keeps
 * its value in local state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { CartDiscount, RewardsEligibility } from '../state/cartRecords';
import { EmptyCartIllustration, SavedListIllustration } from './empty/illustrations';
import { ErrorBox } from './line/ErrorBox';
import { QuantityInput } from './line/QuantityInput';
import { PromoCode } from './promo/PromoCode';
import { GapToEarnBar } from './rewards/GapToEarnBar';

const noop = () => {};

/**
 * Holds the value that QuantityInput reports back, with '' for an emptied field. It starts at 2,
 * which fits a maximum of 5 but is above one of 0.
 */
function Quantity({ maxQuantity }: { maxQuantity: number }) {
  const [value, setValue] = useState<number | ''>(2);
  return (
    <View style={{ alignSelf: 'flex-start' }}>
      <QuantityInput
        value={value}
        maxQuantity={maxQuantity}
        onValueUpdate={setValue}
        onEndEditing={noop}
        productId="4711"
      />
    </View>
  );
}

/**
 * `more` is spread last and so wins over the defaults: discount({ code: 'SPRING', applied: false
 * }) keeps the name and the itemCount of 1.
 */
const discount = (more: Partial<CartDiscount>): CartDiscount => ({
  code: 'SAVE15',
  name: 'Two filters for less',
  description: '15% off your order',
  discountMessage: '',
  applied: true,
  inStoreDeal: false,
  itemCount: 1,
  ...more,
});

/**
 * The deal is passed whatever the props are, so the refused entry has no promotions but still one
 * deal.
 */
const Codes = ({ errorMessage = '', codes = [] }: { errorMessage?: string; codes?: CartDiscount[] }) => (
  <PromoCode
    errorMessage={errorMessage}
    onAddCoupon={async () => {}}
    onRemoveCoupon={noop}
    isLoading={false}
    onFocus={noop}
    discounts={{ promotions: codes, deals: [discount({ code: 'deal', inStoreDeal: true })] }}
  />
);

/**
 * The amounts have to agree: 12.5 so far plus 7.5 to go makes the minimum of 20.
 */
const progress: RewardsEligibility = {
  eligibility: false,
  nextCreditIsReward: false,
  additionalAmountToEligible: 7.5,
  qualifyingAmount: 12.5,
  minSpendAmountToEarnCredit: 20,
};

export default {
  quantity: <Quantity maxQuantity={5} />,
  'quantity: none left': <Quantity maxQuantity={0} />,
  notices: (
    <View>
      <ErrorBox>This item is no longer available</ErrorBox>
      <ErrorBox isWarning>
        {'Max quantity exceeded for **Next Day Delivery**.\nReduce quantity to get your items tomorrow.'}
      </ErrorBox>
    </View>
  ),
  'promo codes': (
    <Codes
      codes={[
        discount({}),
        discount({ code: 'TAKE20', applied: false, discountMessage: 'Add $12.50 more to use this code.' }),
        discount({ code: 'SPRING', applied: false }),
      ]}
    />
  ),
  'promo codes: refused': <Codes errorMessage="This promo code has expired." />,
  'on the way to a credit': <GapToEarnBar eligibilityInfo={progress} />,
  drawings: (
    <View style={{ flexDirection: 'row' }}>
      <EmptyCartIllustration />
      <SavedListIllustration />
    </View>
  ),
};
