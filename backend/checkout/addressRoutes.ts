/*
 * Saves the addresses of the open checkout and checks a typed address against the known streets. A
 * shipping address is stored only after two checks: the state must accept the parts that are
 * shipped, and no same day line may be left without a way to go. The state check is exported,
 * because the delivery and commit routes ask the same question later.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { checkoutOf } from '../cart/checkout';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes } from '../world/deliveryTypes';
import { findAddress, isSameAddress } from '../world/streets';
import type { ShoppingData } from '../world/types';
import { replaceSameDay, findUndeliverable } from './shippingMethods';

/**
 * Phone number and ZIP code are digits only, so `555-123-4567` or a nine-digit ZIP code is refused
 * rather than converted.
 */
const givenAddress = z.object({
  actionType: z.enum(['shipping', 'shippingBilling', 'billing']),
  firstName: z.string().min(1, 'First Name is required'),
  lastName: z.string().min(1, 'Last Name is required'),
  phoneNumber: z.string().regex(/^\d{10}$/, 'Phone Number must be ten digits'),
  email: z.email('Please enter a valid Email address.'),
  address1: z.string().min(2, 'Please enter a valid address.'),
  address2: z.string().default(''),
  city: z.string().min(1, 'City is required'),
  state: z.string().length(2, 'State is required'),
  postalCode: z.string().regex(/^\d{5}$/, 'Please enter a valid ZIP Code'),
});

/** The first part in the cart that can't be shipped to the state. */
export const findRestricted = ({ cart }: ShoppingData, state: string) =>
  cart
    .filter(({ fulfillmentTypeId }) => fulfillmentTypeId !== deliveryTypes.pickup)
    .map(({ sku }) => findProduct(sku)!)
    .find(({ shelf }) => shelf.partType.notSentTo?.includes(state));

/**
 * Matches `PO Box 7`, `p.o. box 7` and `P. O. Box 7`, but not `PO Boxwood Lane`, because a word
 * must end after "box".
 */
const isPostOfficeBox = (line: string) => /^p\.? ?o\.? box\b/i.test(line);

export const addressRoutes = new Hono<RetailerEnv>()
  .patch('/ecomm/b2c/v1/order/address', async (c) => {
    // A body that doesn't fit throws here, before anything is changed. What remains without
    // `actionType` is the address as it is stored.
    const { actionType, ...address } = givenAddress.parse(await c.req.json());
    const shoppingData = shoppingDataOf(c.var.session);
    const checkout = checkoutOf(shoppingData, c.var.state.world);
    if (actionType !== 'billing') {
      const restricted = findRestricted(shoppingData, address.state);
      if (restricted)
        return refuse(c, 400, {
          key: 'error.address.shipping.restriction',
          message: `${restricted.title} can't be shipped to ${address.state}. Remove it from your cart, or use another address.`,
        });
      // The new ZIP code is passed in, because the checkout still holds the previous address at
      // this point.
      const tooFar = findUndeliverable(c, address.postalCode);
      if (tooFar)
        return refuse(c, 400, {
          key: 'error.address.shipping.restriction',
          message: `${findProduct(tooFar.sku)!.title} can't be delivered to this address. Pick it up in the store, or use another address.`,
        });
      checkout.shippingAddress = address;
      // Must run after the address is stored: it takes the ZIP code from the checkout, and would
      // otherwise judge the same day lines by the old address.
      replaceSameDay(c);
    }
    // `shippingBilling` passes both conditions, so one address object then serves as shipping and
    // billing address.
    if (actionType !== 'shipping') checkout.billingAddress = address;
    return c.json({ saved: true });
  })

  .get('/ecomm/b2c/v1/utility/address/verify', (c) => {
    const { address1 = '', address2 = '', city = '', state = '', zip = '' } = c.req.query();
    if (isPostOfficeBox(address1))
      return c.json({
        addressNotFound: true,
        shippingAddressWarningMsg: "We can't deliver to a P.O. Box. Please enter a street address.",
      });
    const typedAddress = { address1, city, state, postalCode: zip };
    const knownAddress = findAddress(typedAddress);
    if (!knownAddress) return c.json({ addressNotFound: true });
    if (isSameAddress(typedAddress, knownAddress)) return c.json({ addressNotFound: false });
    // The lookup doesn't use `address2`, so the customer's own apartment or unit line is put back
    // into the suggestion.
    return c.json({ addressNotFound: false, suggestedAddress: { ...knownAddress, address2 } });
  });
