import { bareStart } from '../bare';
import { press, see, type Measurement } from '../measurement';

/** As soon as there is a tab, it is pressed. */
export const measurement: Measurement = {
  name: 'From the start',
  bare: bareStart,
  measure: async (page) => {
    const tab = { selector: '[role="button"]', text: 'Shop' };
    const { pressedAt, answeredAt } = await press(page, tab, { ...tab, selector: '[aria-current="page"]' });
    const categoriesAt = await see(page, { selector: 'h1, h2', text: 'Shop by Category' });
    return {
      'to Home': pressedAt,
      'to the answer to the first press': answeredAt,
      "to the shop's categories": categoriesAt,
    };
  },
};
