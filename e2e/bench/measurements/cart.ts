import { deliveryTypes } from '../../../backend/world/deliveryTypes';
import { allProducts } from '../../../backend/world/catalogue/products';
import { stockOnline } from '../../../backend/world/catalogue/stock';
import { press as pressButton } from '../../press';
import { baselinePress } from '../baselines';
import { control, press, type Measurement } from '../measurement';

const LINES = 30;
const quantities = '[data-testid="cart-line"] input';

/** A large cart. The time for a new quantity includes the app's debounce of one second. */
export const measurement: Measurement = {
  name: `In a cart with ${LINES} lines`,
  baseline: baselinePress,
  prepare: async (page) => {
    // For a signed-in customer, the request below changes the cart that the app shows.
    await control(page, 'situation', { name: 'member with a vehicle and a store' });
    const parts = allProducts().filter((product) => product.price < 20 && stockOnline(product) > 5);
    const itemsList = parts
      .slice(0, LINES)
      .map(({ sku }) => ({ skuId: sku, quantity: 1, fulfillmentTypeId: deliveryTypes.home }));
    const status = await page.evaluate(
      (body) =>
        fetch('/ecomm/b2c/order/v4/items', {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body,
        }).then((reply) => reply.status),
      JSON.stringify({ itemsList }),
    );
    if (status !== 200) throw new Error(`The cart wasn't filled: ${status}`);
    await page.reload();
    await pressButton(page.getByRole('button', { name: 'Shop', exact: true }));
    await page
      .getByRole('button', { name: `Cart, ${LINES} items` })
      .filter({ visible: true })
      .waitFor();
  },
  measure: async (page) => {
    const opening = await press(page, { selector: '[data-testid="basket-root"]' }, { selector: quantities });
    const subtotal = { selector: '[data-testid="cart-subtotal"]' };
    const before = await page.locator(subtotal.selector).textContent();
    const price = await page
      .getByText(/ each$/)
      .first()
      .textContent();
    const after = Number(before?.slice(1)) + Number(price?.slice(1).split(' ')[0]);
    const change = await press(
      page,
      { selector: '[aria-label="Increase Quantity"]' },
      { ...subtotal, text: `$${after.toFixed(2)}` },
    );
    await control(page, 'situation', { name: 'guest' });
    return {
      'from the press to the first line': opening.answeredAt - opening.pressedAt,
      'from another quantity to the new total': change.answeredAt - change.pressedAt,
    };
  },
};
