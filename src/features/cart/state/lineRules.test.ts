/*
 * Checks the rules for a single cart line as tables: which delivery method goes with a new
 * quantity, how many can be ordered, and which message the line shows. `createLine` builds the
 * line for these tests from a method, a quantity and a stock per method. The last test covers how
 * lines are grouped by vehicle.
 */
import { getFulfillmentState } from '@/features/fulfillment/state/fulfillmentOptions';
import { FulfillmentMethod, FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from './cartRecords';
import { prepareProductsForSections } from './cartSections';
import { getDealMessage } from './getDealMessage';
import { getLineQuantityError } from './lineErrors';
import { getFulfillmentTypeId, getMaxQuantity } from './lineQuantity';

const {
  STOREORDER: PICKUP,
  SAMEDAY: SAME_DAY,
  NEXTDAY: NEXT_DAY,
  ONLINEORDER: HOME,
  CUSTOMIZEDSKU,
  GROUND_6998,
} = FulfillmentMethod;

type Stock = Partial<Record<FulfillmentMethod, number>>;

/** A line with the delivery method `typeId`. `stock` is the available quantity of each method. */
function createLine(typeId: number, quantity: number, stock: Stock): CartItem {
  // Object.entries returns whole-number keys as strings in ascending order, so the options are
  // sorted by method id, not in the order in which a table row lists them.
  const fulfillmentOptions = Object.entries(stock).map(([id, availableQty]) => {
    const option = {
      fulfillmentTypeId: Number(id) as FulfillmentMethod,
      groupTypeId: Number(id) === PICKUP ? PICKUP : HOME,
      available: availableQty > 0,
      availableQty,
    };
    return { ...option, fulfillmentState: getFulfillmentState(option) };
  });
  // This must be the very object from the options, not a copy, because `getFulfillmentTypeId`
  // compares options by identity. It is undefined if `stock` lacks the method.
  const selectedMethod = fulfillmentOptions.find(({ fulfillmentTypeId }) => fulfillmentTypeId === typeId);
  // The cast lets a line pass without the remaining fields of a cart item. `availableQuantity` is
  // one of them, so the maximum in these tests has to come from the options.
  return { commerceId: 'line', quantity, fulfillmentOptions, selectedMethod, discountsApplied: [] } as never;
}

// Each row holds the selected method, the stock, the quantities before and after, the method to
// send and the maximum. Two rows start from home delivery with 5 in stock for next day. Going from
// 6 to 5 switches to next day, because 6 had left no choice but home delivery. Going from 1 to 2
// keeps home delivery, because next day already had enough for 1, so the customer must have picked
// it.
test.each([
  ['next day with enough stock', NEXT_DAY, { [NEXT_DAY]: 5, [HOME]: 30 }, [1, 5], NEXT_DAY, 30],
  ['more than next day has', NEXT_DAY, { [NEXT_DAY]: 5, [HOME]: 30 }, [1, 6], HOME, 30],
  ['more than next day has, without another method', NEXT_DAY, { [NEXT_DAY]: 5 }, [1, 6], NEXT_DAY, 5],
  ['next day when home delivery has none', NEXT_DAY, { [NEXT_DAY]: 5, [HOME]: -1 }, [1, 3], NEXT_DAY, 5],
  ['next day without stock', NEXT_DAY, { [NEXT_DAY]: 0, [HOME]: 30 }, [1, 3], HOME, 30],
  ['a lower quantity that next day has again', HOME, { [NEXT_DAY]: 5, [HOME]: 30 }, [6, 5], NEXT_DAY, 30],
  ['home delivery, chosen though next day has enough', HOME, { [NEXT_DAY]: 5, [HOME]: 30 }, [1, 2], HOME, 30],
  ['another kind of home delivery', GROUND_6998, { [GROUND_6998]: 9 }, [1, 2], HOME, 9],
  ['pickup', PICKUP, { [PICKUP]: 3, [HOME]: 30 }, [1, 2], PICKUP, 3],
] as const)('method and maximum for %s', (_, typeId, stock, [before, quantity], sentAs, max) => {
  const line = createLine(typeId, before, stock);
  expect([getFulfillmentTypeId(line, quantity), getMaxQuantity(line)]).toEqual([sentAs, max]);
});

/**
 * The key is the `commerceId` that `createLine` gives its lines. The description 'No.' must not
 * show up, because this error key gets a message built from the stock.
 */
const tooMany = {
  line: [{ errorMessageKey: 'error.cart.addingexceededmax.updatequantity1002', errorCodeDescription: 'No.' }],
};
const nearby = createLine(PICKUP, 4, { [PICKUP]: 0 });
// Overwrites the state that was derived from the stock. It is tested before the other delivery
// methods are looked at, so it leads to the message about the preferred store.
nearby.selectedMethod!.fulfillmentState = FulfillmentState.BopusNearbyStores;
const refused = { errorMessage: 'Refused.', errorItem: 'line' };
/**
 * A failure counts only for the line whose id it names, so this one must have no effect.
 */
const otherLineError = { errorMessage: 'Refused.', errorItem: 'other' };

// Each row holds the line, the errors of the checkout, the last failure and the expected text. The
// sources rank in that order, with the line's own stock last. In the second row the checkout error
// and `refused` compete: the checkout wins, and its message names the 3 in stock, not the 4
// requested.
test.each([
  [
    'nothing for the failure of another line',
    createLine(PICKUP, 1, { [PICKUP]: 3 }),
    {},
    otherLineError,
    /^nothing$/,
  ],
  [
    'the error of the checkout first',
    createLine(PICKUP, 4, { [PICKUP]: 3 }),
    tooMany,
    refused,
    /exceeding 3\.$/,
  ],
  ['that nothing is left', createLine(PICKUP, 4, { [PICKUP]: 0 }), tooMany, undefined, /no longer available/],
  ['that only other stores have it', nearby, tooMany, undefined, /preferred store/],
  [
    'that only another delivery method is left',
    createLine(SAME_DAY, 1, { [SAME_DAY]: 0, [HOME]: 9 }),
    {},
    undefined,
    /^\*\*Same Day Delivery\*\* is no longer/,
  ],
  ['why a change was rejected', createLine(PICKUP, 4, { [PICKUP]: 3 }), {}, refused, /^Refused/],
  ['that the store has too few', createLine(PICKUP, 4, { [PICKUP]: 3 }), {}, undefined, /preferred store/],
  [
    'that next day has too few',
    createLine(HOME, 6, { [NEXT_DAY]: 5, [HOME]: 9 }),
    {},
    undefined,
    /Next Day.*\n/,
  ],
  [
    'nothing when next day has enough',
    createLine(HOME, 2, { [NEXT_DAY]: 5, [HOME]: 9 }),
    {},
    undefined,
    /^nothing$/,
  ],
  [
    'that there are no more',
    createLine(SAME_DAY, 3, { [SAME_DAY]: 3 }),
    {},
    undefined,
    /\*\*Same Day Delivery\*\*/,
  ],
  [
    'that there are no more of a custom-made part',
    createLine(CUSTOMIZEDSKU, 1, { [CUSTOMIZEDSKU]: 1 }),
    {},
    undefined,
    /^Max quantity reached\.$/,
  ],
])('a line says %s', (_, line, verification, lastFailure, message) => {
  const error = getLineQuantityError(line, verification, lastFailure);
  // A missing error becomes the word 'nothing', so a row can also demand that there is no message.
  expect(error?.errorMessage ?? 'nothing').toMatch(message);
});

test('a line says why a promo code doesn’t apply', () => {
  const promoCode = { code: 'SAVE', itemCount: 1 };
  const deal = { code: 'deal', itemCount: 1 };
  // The stock of 9 gives the line an option for `typeId`. Without it no method would be selected,
  // and the checks for pickup and same day could not match.
  const getMessage = (typeId: FulfillmentMethod, discountsApplied: string[], promotions = [promoCode]) =>
    getDealMessage({ ...createLine(typeId, 1, { [typeId]: 9 }), discountsApplied }, promotions, [deal]);
  // The four calls in the middle share home delivery and differ only in the codes on the line. The
  // last call has a promo code that covers no item, which silences even the pickup message.
  expect([
    getMessage(PICKUP, ['SAVE']),
    getMessage(SAME_DAY, ['SAVE']),
    getMessage(HOME, ['deal']),
    getMessage(HOME, ['deal', 'SAVE']),
    getMessage(HOME, []),
    getMessage(HOME, ['SAVE']),
    getMessage(PICKUP, [], [{ code: 'SAVE', itemCount: 0 }]),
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
    items: [createLine(HOME, 1, {})],
  });
  // The groups start in the reverse of the expected order, so keeping the input order would fail.
  // Ford has the selected id 1 and gets the 'For your' title, while Jeep keeps its plain name.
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
