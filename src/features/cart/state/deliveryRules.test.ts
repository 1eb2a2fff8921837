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
  ['pickup first', { 108: 1, 107: 9 }, undefined, 108],
  ['next day before same day', { 108: 0, 107: 3, 106: 3 }, undefined, 107],
  ['same day before home delivery', { 106: 3, 101: 10 }, undefined, 106],
  ['the method of those in the cart', { 108: 9, 106: 4 }, { count: 3, fulfillmentTypeId: 106 }, 106],
  [
    'another method when those in the cart are all there are',
    { 108: 9, 106: 3 },
    { count: 3, fulfillmentTypeId: 106 },
    108,
  ],
  [
    'no home delivery while a quick method has stock',
    { 106: 3, 101: 10 },
    { count: 3, fulfillmentTypeId: 106 },
    106,
  ],
] as const)('one more add-on gets %s', (_, stock, line, typeId) => {
  expect(getFulfillmentOptionID(createOptions(stock), line)).toBe(typeId);
});

test.each([
  ['pickup first', 1, undefined, { 108: 2, 101: 9 }, 108],
  ['home delivery when the store has none', 1, undefined, { 108: 0, 101: 9 }, 101],
  ['the only method with stock', 1, undefined, { 108: 0, 101: 0, 107: 9 }, 107],
  ['no method when nothing is in stock', 1, undefined, { 108: 0, 101: 0 }, undefined],
  ['the method of those in the cart', 4, { fulfillmentTypeId: 101 }, { 108: 9, 101: 4 }, 101],
  ['the first method with enough stock', 4, { fulfillmentTypeId: 101 }, { 101: 3, 108: 9 }, 108],
  ['no method when none has enough stock', 4, { fulfillmentTypeId: 101 }, { 101: 3 }, undefined],
])('a saved part that is moved to the cart gets %s', (_, quantity, line, stock, typeId) => {
  const match = getMatchingFulfillmentOption(quantity, line, createOptions(stock));
  expect(match?.fulfillmentTypeId).toBe(typeId);
});
