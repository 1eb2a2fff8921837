import { getFulfillmentState } from '@/features/fulfillment/state/fulfillmentOptions';
import { type FulfillmentMethod, FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from './cartRecords';
import { prepareProductsForSections } from './cartSections';
import { getDealMessage } from './getDealMessage';
import { getLineQuantityError } from './lineErrors';
import { getFulfillmentTypeId, getMaxQuantity } from './lineQuantity';

type Stock = Partial<Record<101 | 105 | 106 | 107 | 108 | 110, number>>;

/** A line with the delivery method `typeId`. `stock` is the available quantity of each method. */
function createLine(typeId: number, quantity: number, stock: Stock): CartItem {
  const fulfillmentOptions = Object.entries(stock).map(([id, availableQty]) => {
    const option = {
      fulfillmentTypeId: Number(id) as FulfillmentMethod,
      groupTypeId: id === '108' ? (108 as const) : (101 as const),
      available: availableQty > 0,
      availableQty,
    };
    return { ...option, fulfillmentState: getFulfillmentState(option) };
  });
  const selectedMethod = fulfillmentOptions.find(({ fulfillmentTypeId }) => fulfillmentTypeId === typeId);
  return { commerceId: 'line', quantity, fulfillmentOptions, selectedMethod, discountsApplied: [] } as never;
}

test.each([
  ['next day with enough stock', 107, { 107: 5, 101: 30 }, [1, 5], 107, 30],
  ['more than next day has', 107, { 107: 5, 101: 30 }, [1, 6], 101, 30],
  ['more than next day has, without another method', 107, { 107: 5 }, [1, 6], 107, 5],
  ['next day when home delivery has none', 107, { 107: 5, 101: -1 }, [1, 3], 107, 5],
  ['next day without stock', 107, { 107: 0, 101: 30 }, [1, 3], 101, 30],
  ['a lower quantity that next day has again', 101, { 107: 5, 101: 30 }, [6, 5], 107, 30],
  ['home delivery, chosen though next day has enough', 101, { 107: 5, 101: 30 }, [1, 2], 101, 30],
  ['another kind of home delivery', 110, { 110: 9 }, [1, 2], 101, 9],
  ['pickup', 108, { 108: 3, 101: 30 }, [1, 2], 108, 3],
] as const)('method and maximum for %s', (_, typeId, stock, [before, quantity], sentAs, max) => {
  const line = createLine(typeId, before, stock);
  expect([getFulfillmentTypeId(line, quantity), getMaxQuantity(line)]).toEqual([sentAs, max]);
});

const tooMany = {
  line: [{ errorMessageKey: 'error.cart.addingexceededmax.updatequantity1002', errorCodeDescription: 'No.' }],
};
const nearby = createLine(108, 4, { 108: 0 });
nearby.selectedMethod!.fulfillmentState = FulfillmentState.BopusNearbyStores;
const refused = { errorMessage: 'Refused.', errorItem: 'line' };
const otherLineError = { errorMessage: 'Refused.', errorItem: 'other' };

test.each([
  [
    'nothing for the failure of another line',
    createLine(108, 1, { 108: 3 }),
    {},
    otherLineError,
    /^nothing$/,
  ],
  ['the error of the checkout first', createLine(108, 4, { 108: 3 }), tooMany, refused, /exceeding 3\.$/],
  ['that nothing is left', createLine(108, 4, { 108: 0 }), tooMany, undefined, /no longer available/],
  ['that only other stores have it', nearby, tooMany, undefined, /preferred store/],
  [
    'that only another delivery method is left',
    createLine(106, 1, { 106: 0, 101: 9 }),
    {},
    undefined,
    /^\*\*Same Day Delivery\*\* is no longer/,
  ],
  ['why a change was rejected', createLine(108, 4, { 108: 3 }), {}, refused, /^Refused/],
  ['that the store has too few', createLine(108, 4, { 108: 3 }), {}, undefined, /preferred store/],
  ['that next day has too few', createLine(101, 6, { 107: 5, 101: 9 }), {}, undefined, /Next Day.*\n/],
  ['nothing when next day has enough', createLine(101, 2, { 107: 5, 101: 9 }), {}, undefined, /^nothing$/],
  ['that there are no more', createLine(106, 3, { 106: 3 }), {}, undefined, /\*\*Same Day Delivery\*\*/],
  [
    'that there are no more of a custom-made part',
    createLine(105, 1, { 105: 1 }),
    {},
    undefined,
    /^Max quantity reached\.$/,
  ],
])('a line says %s', (_, line, verification, lastFailure, message) => {
  const error = getLineQuantityError(line, verification, lastFailure);
  expect(error?.errorMessage ?? 'nothing').toMatch(message);
});

test('a line says why a promo code doesn’t apply', () => {
  const used = { code: 'SAVE', itemCount: 1 };
  const deal = { code: 'deal', itemCount: 1 };
  const say = (typeId: 101 | 106 | 108, discountsApplied: string[], promotions = [used]) =>
    getDealMessage({ ...createLine(typeId, 1, { [typeId]: 9 }), discountsApplied }, promotions, [deal]);
  expect([
    say(108, ['SAVE']),
    say(106, ['SAVE']),
    say(101, ['deal']),
    say(101, ['deal', 'SAVE']),
    say(101, []),
    say(101, ['SAVE']),
    say(108, [], [{ code: 'SAVE', itemCount: 0 }]),
  ]).toEqual([
    'Store Pickup Is Not Eligible \nfor Promo Codes',
    'Same Day Delivery Is Not Eligible \nfor Promo Codes',
    'Promo codes don’t apply to deals',
    'Multiple discount types applied',
    'This Item Type Is Excluded \nFrom Promo Codes',
    undefined,
    undefined,
  ]);
});

test('the selected vehicle comes first, parts without a vehicle last', () => {
  const group = (vehicleName: string, vehicleId: string) => ({
    vehicleName,
    vehicleId,
    type: 'PARTS' as const,
    items: [createLine(101, 1, {})],
  });
  const groups = [group('Not Vehicle Specific', ''), group('Jeep', '2'), group('Ford', '1')];
  expect(
    prepareProductsForSections(groups, { catalogVehicleId: '1' }).map(({ title, data }) => [
      title,
      data.length,
    ]),
  ).toEqual([
    ['For your Ford', 1],
    ['Jeep', 1],
    ['Items With No Vehicle Selected', 1],
  ]);
});
