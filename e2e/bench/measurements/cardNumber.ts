import { press } from '../../press';
import { control, type Measurement } from '../measurement';

/** A phone that takes too long for one digit loses the next. */
export const measurement: Measurement = {
  name: "Typing a card's 16 digits",
  prepare: async (page) => {
    await control(page, 'situation', { name: 'member who only has to pay' });
    await page.reload();
    for (const name of ['Shop', /^Cart, /, 'Checkout'])
      await press(page.getByRole('button', { name, exact: true }).filter({ visible: true }));
    await press(page.getByLabel('Card Number'));
  },
  measure: async (page) => {
    const start = Date.now();
    await page.keyboard.type('4111111111111111');
    const duration = Date.now() - start;
    await control(page, 'situation', { name: 'guest' });
    return duration;
  },
};
