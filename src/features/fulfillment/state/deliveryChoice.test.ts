/*
 * Checks which method `getDefaultFulfillmentOption` picks from the configured type, the stock and
 * the `available` flags. The table passes its options through `prepareFulfillmentOptions` first;
 * the last test passes them as they are, without a state.
 */
import { getDefaultFulfillmentOption } from './deliveryChoice';
import { prepareFulfillmentOptions } from './fulfillmentOptions';
import { FulfillmentMethod, type SkuFulfillmentOption } from './fulfillmentRecords';

const { STOREORDER: PICKUP, NEXTDAY: NEXT_DAY, ONLINEORDER: HOME, FREIGHT } = FulfillmentMethod;

/**
 * Options are available unless a case says otherwise, even with a stock of 0.
 */
const option = (fulfillmentTypeId: number, availableQty: number, available = true): SkuFulfillmentOption => ({
  fulfillmentTypeId: fulfillmentTypeId as SkuFulfillmentOption['fulfillmentTypeId'],
  groupTypeId: fulfillmentTypeId === PICKUP ? PICKUP : HOME,
  available,
  availableQty,
});

test.each<[string, number | undefined, SkuFulfillmentOption[], number | undefined]>([
  ['pickup without a configuration', undefined, [option(PICKUP, 2), option(HOME, 9)], PICKUP],
  ['delivery if it is configured', HOME, [option(PICKUP, 2), option(HOME, 9)], HOME],
  ['the quickest delivery', HOME, [option(PICKUP, 2), option(NEXT_DAY, 1), option(HOME, 9)], NEXT_DAY],
  ['delivery if the store has none', PICKUP, [option(PICKUP, 0), option(HOME, 9)], HOME],
  ['pickup if nothing can be delivered', HOME, [option(PICKUP, 2), option(HOME, 9, false)], PICKUP],
  [
    'nothing without stock, even if the options are marked as available',
    PICKUP,
    [option(PICKUP, 0), option(HOME, 0)],
    undefined,
  ],
  ['nothing without options', PICKUP, [], undefined],
])('the default is %s', (_case, configured, options, typeId) => {
  expect(getDefaultFulfillmentOption(configured, prepareFulfillmentOptions(options))?.fulfillmentTypeId).toBe(
    typeId,
  );
});

test('also works with options that come directly from the back end', () => {
  // Without a state, the stock of 3 itself shows that pickup is possible.
  expect(getDefaultFulfillmentOption(PICKUP, [option(PICKUP, 3), option(HOME, 9)])?.fulfillmentTypeId).toBe(
    PICKUP,
  );
  // Pickup has no stock, so it isn't taken at once. Home delivery is marked as unavailable, so the
  // choice falls back to pickup, whose flag is still true. Prepared options without stock give
  // nothing instead, as in the table.
  const [first, ...rest] = [option(HOME, 0, false), option(FREIGHT, 5), option(PICKUP, 0)];
  expect(getDefaultFulfillmentOption(PICKUP, [first!, ...rest])?.fulfillmentTypeId).toBe(PICKUP);
});
