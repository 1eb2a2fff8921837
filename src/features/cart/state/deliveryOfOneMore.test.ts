/*
 * Checks by tables of stock which delivery method one more of a part gets, for add-ons and for
 * saved parts that return to the cart. Each row is turned into fulfillment options first.
 */
import { getFulfillmentOptionID } from './addOnDelivery';
import { getMatchingFulfillmentOption } from './moveItemToCart';

/**
 * Object keys that are integers are listed in ascending order, so the order in which a row writes
 * its stock has no influence. `as never` lets these partial options pass as the full type.
 */
const createOptions = (stock: Record<number, number>) =>
  Object.entries(stock).map(([id, availableQty]) => ({
    fulfillmentTypeId: Number(id),
    groupTypeId: id === '108' ? 108 : 101,
    availableQty,
    available: availableQty > 0,
  })) as never;

// With 3 in the cart, a method needs more than 3 in stock. So 4 of method 106 keep it, while 3
// fail the check and 108 is taken with its 9.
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
  ['from the store', undefined, { 108: 2, 101: 9 }, 108, 1],
  ['to the door', undefined, { 108: 0, 101: 9 }, 101, 1],
  ['to the door in the one way that is left', undefined, { 108: 0, 101: 0, 107: 9 }, 107, 1],
  ['not at all', undefined, { 108: 0, 101: 0 }, undefined, 1],
  ['as those in the cart do', { count: 3, fulfillmentTypeId: 101 }, { 108: 9, 101: 4 }, 101, 4],
  ['in the first way that has enough', { count: 3, fulfillmentTypeId: 101 }, { 101: 3, 108: 9 }, 108, 4],
  ['not at all, when there are too few', { count: 3, fulfillmentTypeId: 101 }, { 101: 3 }, undefined, 4],
])('a saved part comes back %s', (_, line, stock, fulfillmentTypeId, quantity) => {
  expect(getMatchingFulfillmentOption(line, createOptions(stock))).toEqual({ fulfillmentTypeId, quantity });
});
