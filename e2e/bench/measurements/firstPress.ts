import { baselineStart } from '../baselines';
import { press, waitUntilVisible, type Measurement } from '../measurement';

/** Presses a tab as soon as it appears. */
export const measurement: Measurement = {
  name: 'From the start',
  baseline: baselineStart,
  measure: async (page) => {
    const tab = { selector: '[role="button"]', text: 'Shop' };
    const { pressedAt, answeredAt } = await press(page, tab, { ...tab, selector: '[aria-current="page"]' });
    const categoriesAt = await waitUntilVisible(page, { selector: 'h1, h2', text: 'Shop by Category' });
    return {
      'to Home': pressedAt,
      'to the answer to the first press': answeredAt,
      "to the shop's categories": categoriesAt,
    };
  },
};
