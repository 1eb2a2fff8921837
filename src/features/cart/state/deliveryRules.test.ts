/*
 * States the delivery rules with named methods instead of bare ids, for add-ons and for saved
 * parts moved to the cart. Both tables build their options with the same helper, and each row
 * names the rule that it covers.
 */
import { getFulfillmentOptionID } from './addOnDelivery';
import { getMatchingFulfillmentOption } from './moveItemToCart';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';

/**
 * Computed keys such as `[PICKUP]` in the rows use these, so the tables follow the ids if those
 * change.
 */
const { STOREORDER: PICKUP, SAMEDAY: SAME_DAY, NEXTDAY: NEXT_DAY, ONLINEORDER: HOME } = FulfillmentMethod;

/**
 * `Object.entries` returns the ids as strings, so they are converted before they are compared with
 * the numeric constants.
 */
const createOptions = (stock: Record<number, number>) =>
  Object.entries(stock).map(([id, availableQty]) => ({
    fulfillmentTypeId: Number(id),
    groupTypeId: Number(id) === PICKUP ? PICKUP : HOME,
    availableQty,
    available: availableQty > 0,
  })) as never;

// Equal stock of 3 for next day and same day shows that the order decides, not the amount. In the
// last row, same day fails since 3 is not more than 3, and home delivery is passed over despite
// its 10. No method is left, so the current one is kept.
test.each([
  ['pickup first', { [PICKUP]: 1, [NEXT_DAY]: 9 }, undefined, PICKUP],
  ['next day before same day', { [PICKUP]: 0, [NEXT_DAY]: 3, [SAME_DAY]: 3 }, undefined, NEXT_DAY],
  ['same day before home delivery', { [SAME_DAY]: 3, [HOME]: 10 }, undefined, SAME_DAY],
  [
    'the method of those in the cart',
    { [PICKUP]: 9, [SAME_DAY]: 4 },
    { count: 3, fulfillmentTypeId: SAME_DAY },
    SAME_DAY,
  ],
  [
    'another method when those in the cart are all there are',
    { [PICKUP]: 9, [SAME_DAY]: 3 },
    { count: 3, fulfillmentTypeId: SAME_DAY },
    PICKUP,
  ],
  [
    'no home delivery while a quick method has stock',
    { [SAME_DAY]: 3, [HOME]: 10 },
    { count: 3, fulfillmentTypeId: SAME_DAY },
    SAME_DAY,
  ],
] as const)('one more add-on gets %s', (_, stock, line, typeId) => {
  expect(getFulfillmentOptionID(createOptions(stock), line)).toBe(typeId);
});

test.each([
  ['pickup first', 1, undefined, { [PICKUP]: 2, [HOME]: 9 }, PICKUP],
  ['home delivery when the store has none', 1, undefined, { [PICKUP]: 0, [HOME]: 9 }, HOME],
  ['the only method with stock', 1, undefined, { [PICKUP]: 0, [HOME]: 0, [NEXT_DAY]: 9 }, NEXT_DAY],
  ['no method when nothing is in stock', 1, undefined, { [PICKUP]: 0, [HOME]: 0 }, undefined],
  ['the method of those in the cart', 4, { fulfillmentTypeId: HOME }, { [PICKUP]: 9, [HOME]: 4 }, HOME],
  ['the first method with enough stock', 4, { fulfillmentTypeId: HOME }, { [HOME]: 3, [PICKUP]: 9 }, PICKUP],
  ['no method when none has enough stock', 4, { fulfillmentTypeId: HOME }, { [HOME]: 3 }, undefined],
])('a saved part that is moved to the cart gets %s', (_, quantity, line, stock, typeId) => {
  const match = getMatchingFulfillmentOption(quantity, line, createOptions(stock));
  // Optional chaining lets the rows without a method compare with undefined.
  expect(match?.fulfillmentTypeId).toBe(typeId);
});
