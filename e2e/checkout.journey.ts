/*
 * Takes guests and members through the checkout, from the address form to the review with its
 * total, and through the ways to leave it. The helpers open the checkout from the cart and fill in
 * the form, and the tests then change addresses or let requests fail. Expected totals are
 * calculated with the back end's own `priceCart`, and the recorded requests show which address was
 * really sent. A reply that should hit a certain step is set just before it, because an earlier
 * request could use it up.
 */
import type { Page } from '@playwright/test';
import { priceCart } from '../backend/cart/priceCart';
import { SAME_DAY } from '../backend/cart/shipments';
import { deliveryTypes } from '../backend/world/deliveryTypes';
import { expect, test } from './fixtures';
import { field, openCart, shippingMethod } from './find';
import { enter, press } from './press';
import type { Shop } from './shop';

const openCheckout = async (page: Page) => {
  await openCart(page);
  await press(page.getByRole('button', { name: 'Checkout', exact: true }));
};

const enterPerson = async (page: Page) => {
  await field(page, 'First Name').fill('Ann');
  await field(page, 'Last Name').fill('Lee');
  await field(page, 'Phone Number').fill('4025550142');
  await field(page, 'Email').fill('ann@example.com');
};
/**
 * The state is chosen from a menu, not typed. Its items are searched in the whole page, and
 * `exact` keeps the two letters from matching inside another name.
 */
const enterAddress = async (page: Page, address1: string, city: string, state: string, zip: string) => {
  await field(page, 'Address 1').fill(address1);
  await field(page, 'City').fill(city);
  await field(page, 'Zip Code').fill(zip);
  await press(page.getByRole('combobox', { name: 'State Picker' }));
  await press(page.getByRole('menuitem', { name: state, exact: true }));
};
const pressContinue = (page: Page) => press(page.getByRole('button', { name: 'CONTINUE' }));

/** Expects the total that the back end calculates for the guest's open order. */
async function expectTotal(page: Page, { backEnd }: Shop) {
  const { sessions, world } = backEnd.state;
  // Finds the guest by the shipping address in the open order. It must therefore be called after
  // the address was sent; without a match, the destructuring throws.
  const { guest } = [...sessions.byId.values()].find((one) => one.guest.checkout?.shippingAddress)!;
  // Uses the state at the time of the call, so the same helper works before and after a change of
  // the delivery method.
  const total = priceCart(guest, world).price.totalPrice.toFixed(2);
  await expect(page.getByRole('button', { name: 'Complete Purchase' })).toContainText(`$${total}`);
}

/**
 * The row named "address" has the id "STH-delivery-address-address-row".
 */
const shippingRow = (page: Page, row: string) => page.getByTestId(`STH-delivery-address-${row}-row`);
/**
 * Returns the promise of the check, so callers must await it. `first` allows the same text to
 * appear more than once.
 */
const expectText = (page: Page, text: string) =>
  expect(page.getByText(text, { exact: true }).first()).toBeVisible();

test('a guest completes the address from suggestions and chooses a faster delivery', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  // The faster delivery chosen later depends on the time of day, so the clock of the store is
  // fixed.
  shop.setStoreTime(12);
  shop.fillCart([
    { type: deliveryTypes.home, shelf: 'Motor Oil', quantity: 2 },
    { type: deliveryTypes.nextDay, shelf: 'Washer Fluid' },
    { type: deliveryTypes.pickup, shelf: 'Batteries' },
  ]);
  await openCheckout(page);
  await enterPerson(page);
  await enter(field(page, 'Address 1'), 'farnam');
  // The first suggestion is a whole street and leads to a second list with its house numbers.
  await press(page.getByRole('button', { name: 'Farnam St Omaha' }));
  await press(page.getByRole('button', { name: '1402 Farnam St Omaha' }));
  // The test hasn't typed a city. The value comes from the chosen suggestion, and waiting for it
  // ensures that the form is complete before it is sent.
  await expect(field(page, 'City')).toHaveValue('Omaha');
  await pressContinue(page);

  await expect(shippingRow(page, 'address')).toHaveText('1402 Farnam St');
  await expectText(page, 'Next Day Delivery - Free');
  await expectTotal(page, shop);

  await press(page.getByRole('button', { name: 'Change Delivery Method' }));
  await press(shippingMethod(page, SAME_DAY).getByRole('radio'));
  await press(page.getByRole('button', { name: 'APPLY' }));
  await expectText(page, 'Shipping Rush - $7.49');
  await expectText(page, 'Receive delivery update via text');
  // The total is calculated again, now with the price of the faster delivery.
  await expectTotal(page, shop);
});

test('the form is usable again if a suggested address does not load', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await openCheckout(page);
  await enter(field(page, 'Address 1'), '102 Main');
  // Set after the suggestions have appeared, so it holds back the details of the chosen address
  // and not the list.
  shop.reply({ path: '/Capture/Interactive/Retrieve', delayMs: 30_000 });
  await press(page.getByRole('button', { name: '102 Main St San Diego' }));
  const cover = page.getByRole('progressbar', { name: 'Loading' });
  await expect(cover).toBeVisible();
  // The cover has to disappear without the delayed answer, or the customer could no longer type.
  await expect(cover).toBeHidden();
});

test('a member whose profile fails to load is told why the checkout asks for an address', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  // The `$` ends the path, so that longer paths with the same beginning still work. The failure
  // lasts until the replies are cleared, which keeps the automatic retries from hiding the
  // message.
  shop.reply({ path: '/ecomm/b2c/v1/currentUser$', status: 503 });
  await openCheckout(page);
  await expectText(page, "We couldn't load your address.");
  // The app also retries by itself every ten seconds.
  shop.backEnd.clearReplies();
  // Leaves room for more than one of the retries that come every ten seconds.
  await expect(field(page, 'Address 1')).toHaveValue('1816 N 49th Ave', { timeout: 30_000 });
});

test('a member changes the address of a same-day order to one without same-day delivery', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  shop.setStoreTime(12);
  shop.fillCart([{ type: deliveryTypes.sameDay, shelf: 'Washer Fluid' }]);
  // Fails twice, because a single failure could be hidden by an automatic retry. The press on "Try
  // Again" then succeeds.
  shop.reply({ path: '/ecomm/b2c/order/v2/shipment/options', status: 503, times: 2 });
  await openCheckout(page);
  await press(page.getByRole('button', { name: 'Try Again' }));
  await expectText(page, 'Receive delivery update via text');
  await press(page.getByRole('button', { name: 'Change Shipping Address' }));
  // The fields are searched inside the sheet, because the page below it can have fields with the
  // same names.
  const sheet = page.getByRole('dialog', { name: 'Shipping Address', exact: true });
  await sheet.getByRole('textbox', { name: 'Address 1' }).fill('100 Main St');
  await sheet.getByRole('textbox', { name: 'City' }).fill('San Diego');
  await sheet.getByRole('textbox', { name: 'Zip Code' }).fill('92113');
  await press(sheet.getByRole('combobox', { name: 'State Picker' }));
  await press(page.getByRole('menuitem', { name: 'CA', exact: true }));
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await expect(shippingRow(page, 'city')).toHaveText('San Diego, CA 92113');
  // Same-day delivery was chosen for the old address, so the customer must be told that the choice
  // no longer holds.
  await expectText(page, 'Same Day Delivery is not available at this address');
});

test('a guest who picks up everything enters only a billing address', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.pickup, shelf: 'Batteries' }]);
  shop.reply({ path: '/ecomm/b2c/v1/utility/states', status: 500, times: 2 });
  await openCheckout(page);
  await expect(page.getByText('Billing Address')).toBeVisible();
  // The list of states fails to load. The form stays open and loads it later.
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await enterPerson(page);
  // Choosing the state works only if the list has been loaded again after its two failures.
  await enterAddress(page, '7 Elsewhere Ln', 'Lincoln', 'NE', '68510');
  await pressContinue(page);
  await expect(page.getByText('Pick Up Items')).toBeVisible();
  await expect(page.getByText('Shipping to')).toBeHidden();
  await press(page.getByRole('button', { name: 'View In-Store Pickup Instructions' }));
  await expect(page.getByRole('dialog', { name: 'Store Pick Up' })).toContainText('photo ID');
  // Nothing is shipped in this order, so the billing address must not be sent for verification.
  expect(shop.requests('/address/verify')).toEqual([]);
});

test('an address is corrected, rejected or not found, and the form keeps its other fields', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  // Searches for a product whose type has a shipping restriction, so that the test doesn't depend
  // on a certain product name.
  const restricted = shop.backEnd.state.world.products.find(({ shelf }) => shelf.partType.notSentTo)!;
  shop.fillCart([{ type: deliveryTypes.home, shelf: restricted.shelf.name }]);
  await openCheckout(page);
  await enterPerson(page);
  await enterAddress(page, '100 Main St', 'San Diego', 'CA', '92113');
  await pressContinue(page);
  await expect(page.getByRole('alert')).toContainText("can't be shipped to CA");
  // The button is at some distance from the message, so the form must bring the message into view.
  await expect(page.getByRole('alert')).toBeInViewport();
  await expect(field(page, 'Address 1')).toHaveValue('100 Main St');

  await enterAddress(page, '999 Nowhere Ln', 'Omaha', 'NE', '68102');
  await pressContinue(page);
  await expect(page.getByText(/could not find a match/)).toBeVisible();
  await press(page.getByRole('button', { name: 'Use a Different Address' }));
  // The rejected street is cleared and has the focus, while the person's data stays.
  await expect(field(page, 'Address 1')).toHaveValue('');
  await expect(field(page, 'Address 1')).toBeFocused();
  await expect(field(page, 'Email')).toHaveValue('ann@example.com');

  // The app retries once before it shows the error. The next press succeeds.
  await enterAddress(page, '1402 farnam street', 'Omaha', 'NE', '68104');
  shop.reply({ path: '/ecomm/b2c/v1/order/address', status: 500, body: {}, times: 2 });
  await pressContinue(page);
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await expect(field(page, 'Address 1')).toHaveValue('1402 farnam street');
  // Keeps the request open for 1.5 seconds. The check of the locked form needs this time, as it
  // tries a press for 500 ms.
  shop.reply({ path: '/ecomm/b2c/v1/utility/address/verify', delayMs: 1500, times: 1 });
  await pressContinue(page);
  // The form is locked while it is being sent, because a change would be lost.
  await expect(press(field(page, 'Address 1'), 500)).rejects.toThrow('It is covered by');
  await expect(page.getByRole('radio', { name: /We Recommend/ })).toBeChecked();
  await press(page.getByRole('button', { name: 'DONE' }));
  await expect(page.getByTestId('STH-delivery-address-address-row')).toHaveText('1402 Farnam St');
  const [last] = shop.requests('/order/address').slice(-1);
  // The customer typed 68104, so 68102 proves that the recommended address was sent and not the
  // typed one.
  expect(last!.body).toMatchObject({ postalCode: '68102', actionType: 'shippingBilling' });
});

test('an address that the customer gives up is used neither for the delivery nor for the profile', async ({
  page,
  shop,
}) => {
  shop.situation('member who only has to pay');
  await openCheckout(page);
  const addressRow = shippingRow(page, 'address');
  // Reads the member's address from the screen, to compare with it after the new address was given
  // up.
  const home = (await addressRow.textContent())!;
  // The unknown address is accepted for billing, and stays there.
  await press(page.getByRole('button', { name: 'Change Billing Address' }));
  const billSheet = page.getByRole('dialog', { name: 'Billing Address' });
  await billSheet.getByRole('textbox', { name: 'Address 1' }).fill('999 Nowhere Ln');
  await press(billSheet.getByRole('button', { name: 'UPDATE' }));
  const bill = page.getByTestId('billing-delivery-address-address-row');
  await expect(bill).toHaveText('999 Nowhere Ln');

  const change = page.getByRole('button', { name: 'Change Shipping Address' });
  await press(change);
  const sheet = page.getByRole('dialog', { name: 'Shipping Address', exact: true });
  const save = sheet.getByRole('checkbox', { name: 'Save address to profile' });
  // Ticked on purpose, then abandoned with the address, so that the test can see whether the
  // choice survives.
  await press(save);
  await sheet.getByRole('textbox', { name: 'Address 1' }).fill('999 Nowhere Ln');
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await press(page.getByRole('button', { name: 'Use a Different Address' }));
  await expect(sheet.getByRole('textbox', { name: 'Address 1' })).toBeFocused();
  await press(sheet.getByRole('button', { name: 'Close bottom sheet' }));
  await expect(addressRow).toHaveText(home);
  // Looking at the screen isn't enough. The last address sent must be the old one again, or the
  // back end would keep the abandoned one for the delivery.
  expect(shop.requests('/order/address').at(-1)!.body).toMatchObject({ address1: home });
  await expect(bill).toHaveText('999 Nowhere Ln');
  await press(change);
  await expect(save).not.toBeChecked();

  // The choice counts, even if the order takes long to load.
  await sheet.getByRole('textbox', { name: 'Address 1' }).fill('1402 Farnam St');
  // Delays the next reading of the order by two seconds, so that the sheet has to keep the
  // customer's choice in the meantime.
  shop.reply({ path: '/ecomm/b2c/order/v4/details', delayMs: 2000, times: 1 });
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  await press(page.getByRole('button', { name: 'DONE' }));
  await expect(sheet).toBeHidden();
  expect(shop.requests('/order/address').at(-1)!.body).toMatchObject({ postalCode: '68102' });
});

test('leaving the checkout asks for a confirmation and returns to the cart', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await openCheckout(page);
  await field(page, 'First Name').fill('Ann');
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toContainText('Exiting Checkout?');
  await press(page.getByRole('button', { name: 'Cancel' }));
  // Cancelling must keep the checkout open with the text already typed, although the browser was
  // told to go back.
  await expect(field(page, 'First Name')).toHaveValue('Ann');
  await press(page.getByRole('button', { name: 'Close checkout' }));
  await press(page.getByRole('button', { name: 'Go Back' }));
  await expect(page.getByRole('button', { name: 'Checkout', exact: true })).toBeVisible();
});

test('a separate billing address is kept when the customer returns to the checkout', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  shop.fillCart([{ type: deliveryTypes.home, shelf: 'Motor Oil' }]);
  await openCheckout(page);
  await enterPerson(page);
  await enterAddress(page, '1402 farnam street', 'Omaha', 'NE', '68102');
  await pressContinue(page);
  // Keeps the customer's own spelling, so that the later return to the checkout raises the
  // question about the address again.
  await press(page.getByRole('radio', { name: /You Wrote/ }));
  await press(page.getByRole('button', { name: 'DONE' }));

  await press(page.getByRole('button', { name: 'Change Billing Address' }));
  const sheet = page.getByRole('dialog', { name: 'Billing Address' });
  await sheet.getByRole('textbox', { name: 'Address 1' }).fill('7 Elsewhere Ln');
  await press(sheet.getByRole('button', { name: 'UPDATE' }));
  const bill = page.getByTestId('billing-delivery-address-address-row');
  await expect(bill).toHaveText('7 Elsewhere Ln');

  await press(page.getByRole('button', { name: 'Close checkout' }));
  await press(page.getByRole('button', { name: 'Go Back' }));
  await press(page.getByRole('button', { name: 'Checkout', exact: true }));
  await press(page.getByRole('button', { name: 'DONE' }));
  // On the return, DONE was pressed without choosing, which takes the recommended spelling:
  // "farnam street" has become "Farnam St".
  await expect(shippingRow(page, 'address')).toHaveText('1402 Farnam St');
  // Confirming the shipping address again must not copy it over the separate billing address.
  await expect(bill).toHaveText('7 Elsewhere Ln');
});

test('the checkout closes when the session expires', async ({ page, shop }) => {
  shop.situation('member ready to check out');
  await openCheckout(page);
  const change = page.getByRole('button', { name: 'Change Shipping Address' });
  await expect(change).toBeVisible();
  // Ending the session changes nothing on the screen by itself. The app learns of it from its next
  // request.
  shop.endSession();
  // The form requests the list of states.
  await press(change);
  await expect(page.getByRole('alertdialog')).toContainText('You have been signed out.');
  await press(page.getByRole('button', { name: 'OK', exact: true }));
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  // Counts hidden elements too, so the member's name must be gone from the whole page and not
  // merely be covered.
  await expect(page.getByText('Marcus')).toHaveCount(0);
});
