/*
 * Checks cart items sent by the app, renames their fields to those of a cart line, and builds the
 * reply with the item count.
 */
import type { Context } from 'hono';
import { z } from 'zod';
import type { RetailerEnv } from '../server/context';
import { shoppingDataOf } from '../server/sessions';
import { toDeliveryType } from '../world/deliveryTypes';
import { countItems } from './changeCart';

/** The app sends a number or a string. */
const quantity = z.union([z.number(), z.string().regex(/^\d+$/).transform(Number)]).pipe(z.int().min(0));
/**
 * Zero passes here, and changeLine removes a line at zero.
 */
export const item = z.object({
  skuId: z.string(),
  quantity,
  fulfillmentTypeId: z.number().transform(toDeliveryType),
});
export const newItem = item.extend({
  quantity: quantity.refine((count) => count > 0, 'Please choose a quantity.'),
  vehicleId: z.string().optional(),
});

export const toAddition = ({ skuId, vehicleId, ...rest }: z.infer<typeof newItem>) => ({
  ...rest,
  sku: skuId,
  catalogVehicleId: vehicleId,
});

/**
 * Counts pieces, not lines: two lines of 2 and 3 give 5.
 */
export const sendItemCount = (c: Context<RetailerEnv>) =>
  c.json({ itemCount: countItems(shoppingDataOf(c.var.session)) });
