import type { z } from 'zod';
import { addLines, removePieces } from '../cart/changeCart';
import { checkoutOf } from '../cart/checkout';
import { completeBundles } from '../cart/discounts';
import { type newItem, toAddition } from '../cart/items';
import type { Refusal } from '../server/refuse';
import { sum } from '../world/money';
import type { ShoppingData, Bundle, Deal, Store, World } from '../world/types';

/** Counts the pieces of a part that belong to other deals. The deals for two cars may include the same cleaner. */
const countInOtherDeals = (shoppingData: ShoppingData, deal: Deal) => {
  const partsOfOtherDeals = completeBundles(shoppingData).flatMap(({ dealId, parts }) =>
    dealId === deal.id ? [] : parts,
  );
  return (sku: string) => sum(partsOfOtherDeals.map((part) => (part.sku === sku ? part.quantity : 0)));
};

/**
 * Removes the parts that were replaced by others, because they would stay in the cart at full price. Some may be gone
 * already.
 */
const removeReplaced = (
  shoppingData: ShoppingData,
  formerParts: Bundle['parts'],
  parts: Bundle['parts'],
  countOthers: (sku: string) => number,
) => {
  for (const { sku, quantity } of formerParts) {
    if (parts.some((part) => part.sku === sku)) continue;
    const inCart = shoppingData.cart.find((line) => line.sku === sku)?.quantity ?? 0;
    const quantityOfDeal = Math.min(quantity, inCart - countOthers(sku));
    if (quantityOfDeal > 0) removePieces(shoppingData, sku, quantityOfDeal);
  }
};

/**
 * Adds a deal to the cart, with one item for each slot. If the same deal is there already, the new parts replace the
 * old ones.
 * If a part isn't available, it adds nothing and returns the reason.
 */
export const addDeal = (
  shoppingData: ShoppingData,
  world: World,
  deal: Deal,
  items: z.infer<typeof newItem>[],
  store?: Store,
): Refusal | undefined => {
  const countOthers = countInOtherDeals(shoppingData, deal);
  const additions = items
    .map(toAddition)
    .map((addition) => ({ ...addition, quantity: addition.quantity + countOthers(addition.sku) }));
  const problem = addLines(shoppingData, world, additions, store);
  if (problem) return problem;

  const { bundles } = checkoutOf(shoppingData, world);
  const parts = items.map(({ skuId }, index) => ({ sku: skuId, quantity: deal.slots[index]!.quantity }));
  const existing = bundles.find(({ dealId }) => dealId === deal.id);
  if (existing) {
    removeReplaced(shoppingData, existing.parts, parts, countOthers);
    existing.parts = parts;
  } else bundles.push({ dealId: deal.id, parts });
  return undefined;
};
