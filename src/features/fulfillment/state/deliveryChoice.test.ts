import { getDefaultFulfillmentOption } from './deliveryChoice';
import { prepareFulfillmentOptions } from './fulfillmentOptions';
import type { SkuFulfillmentOption } from './fulfillmentRecords';

const option = (fulfillmentTypeId: number, availableQty: number, available = true): SkuFulfillmentOption => ({
  fulfillmentTypeId: fulfillmentTypeId as SkuFulfillmentOption['fulfillmentTypeId'],
  groupTypeId: fulfillmentTypeId === 108 ? 108 : 101,
  available,
  availableQty,
});

test.each<[string, number | undefined, SkuFulfillmentOption[], number | undefined]>([
  ['pickup where nothing else is configured', undefined, [option(108, 2), option(101, 9)], 108],
  ['delivery where that is configured', 101, [option(108, 2), option(101, 9)], 101],
  ['the quickest delivery', 101, [option(108, 2), option(107, 1), option(101, 9)], 107],
  ['delivery when the store has none', 108, [option(108, 0), option(101, 9)], 101],
  ['pickup when nothing is delivered', 101, [option(108, 2), option(101, 9, false)], 108],
  [
    'nothing when all is gone, whatever is called available',
    108,
    [option(108, 0), option(101, 0)],
    undefined,
  ],
  ['nothing of nothing', 108, [], undefined],
])('begins with %s', (_case, configured, options, typeId) => {
  expect(getDefaultFulfillmentOption(configured, prepareFulfillmentOptions(options))?.fulfillmentTypeId).toBe(
    typeId,
  );
});

test('chooses among options that come straight from the back end', () => {
  expect(getDefaultFulfillmentOption(108, [option(108, 3), option(101, 9)])?.fulfillmentTypeId).toBe(108);
  const [first, ...rest] = [option(101, 0, false), option(104, 5), option(108, 0)];
  expect(getDefaultFulfillmentOption(108, [first!, ...rest])?.fulfillmentTypeId).toBe(108);
});
