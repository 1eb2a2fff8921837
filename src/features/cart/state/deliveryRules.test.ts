import { getFulfillmentOptionID } from './addOnDelivery';
import { getMatchingFulfillmentOption } from './moveItemToCart';

const createOptions = (stock: Record<number, number>) =>
  Object.entries(stock).map(([id, availableQty]) => ({
    fulfillmentTypeId: Number(id),
    groupTypeId: id === '108' ? 108 : 101,
    availableQty,
    available: availableQty > 0,
  })) as never;

test.each([
  ['the store before all else', { 108: 1, 107: 9 }, undefined, 108],
  ['next day before the same day', { 108: 0, 107: 3, 106: 3 }, undefined, 107],
  ['the same day before its own time', { 106: 3, 101: 10 }, undefined, 106],
  ['as those in the cart do', { 108: 9, 106: 4 }, { count: 3, fulfillmentTypeId: 106 }, 106],
  ['in another way when those are all', { 108: 9, 106: 3 }, { count: 3, fulfillmentTypeId: 106 }, 108],
  [
    'not in its own time where it can be quick',
    { 106: 3, 101: 10 },
    { count: 3, fulfillmentTypeId: 106 },
    106,
  ],
] as const)('one more of a small thing comes %s', (_, stock, line, typeId) => {
  expect(getFulfillmentOptionID(createOptions(stock), line)).toBe(typeId);
});

test.each([
  ['from the store', 1, undefined, { 108: 2, 101: 9 }, 108],
  ['to the door', 1, undefined, { 108: 0, 101: 9 }, 101],
  ['to the door in the one way that is left', 1, undefined, { 108: 0, 101: 0, 107: 9 }, 107],
  ['not at all', 1, undefined, { 108: 0, 101: 0 }, undefined],
  ['as those in the cart do', 4, { fulfillmentTypeId: 101 }, { 108: 9, 101: 4 }, 101],
  ['in the first way that has enough', 4, { fulfillmentTypeId: 101 }, { 101: 3, 108: 9 }, 108],
  ['not at all, when there are too few', 4, { fulfillmentTypeId: 101 }, { 101: 3 }, undefined],
])('a saved part comes back %s', (_, quantity, line, stock, typeId) => {
  const match = getMatchingFulfillmentOption(quantity, line, createOptions(stock));
  expect(match?.fulfillmentTypeId).toBe(typeId);
});
