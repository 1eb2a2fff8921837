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
  ['pickup without a configuration', undefined, [option(108, 2), option(101, 9)], 108],
  ['delivery if it is configured', 101, [option(108, 2), option(101, 9)], 101],
  ['the quickest delivery', 101, [option(108, 2), option(107, 1), option(101, 9)], 107],
  ['delivery if the store has none', 108, [option(108, 0), option(101, 9)], 101],
  ['pickup if nothing can be delivered', 101, [option(108, 2), option(101, 9, false)], 108],
  [
    'nothing without stock, even if the options are marked as available',
    108,
    [option(108, 0), option(101, 0)],
    undefined,
  ],
  ['nothing without options', 108, [], undefined],
])('the default is %s', (_case, configured, options, typeId) => {
  expect(getDefaultFulfillmentOption(configured, prepareFulfillmentOptions(options))?.fulfillmentTypeId).toBe(
    typeId,
  );
});

test('also works with options that come directly from the back end', () => {
  expect(getDefaultFulfillmentOption(108, [option(108, 3), option(101, 9)])?.fulfillmentTypeId).toBe(108);
  const [first, ...rest] = [option(101, 0, false), option(104, 5), option(108, 0)];
  expect(getDefaultFulfillmentOption(108, [first!, ...rest])?.fulfillmentTypeId).toBe(108);
});
