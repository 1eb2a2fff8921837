import { press as pressButton } from '../../press';
import { baselinePress } from '../baselines';
import { control, press, type Measurement } from '../measurement';

/** The back end answers slowly, but the button must respond at once. */
export const measurement: Measurement = {
  name: 'Answering a press on ADD TO CART',
  baseline: baselinePress,
  prepare: async (page) => {
    await control(page, 'situation', { name: 'guest with a vehicle and a store' });
    await control(page, 'replies', { path: '/ecomm/b2c/order/v4/item', delayMs: 1000 });
    await page.reload();
    for (const name of ['Shop', 'Wiper Blades'])
      await pressButton(page.getByRole('button', { name, exact: true }));
    await page
      .getByRole('button', { name: /^Add to cart / })
      .first()
      .scrollIntoViewIfNeeded();
  },
  measure: async (page) => {
    const button = { selector: '[data-testid="qty-cart-btn"]' };
    const { pressedAt, answeredAt } = await press(page, button, {
      selector: `${button.selector}[aria-busy="true"]`,
    });
    await control(page, 'situation', { name: 'guest' });
    return answeredAt - pressedAt;
  },
};
