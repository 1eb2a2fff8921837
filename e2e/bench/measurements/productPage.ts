import { press as pressButton } from '../../press';
import { baselinePress } from '../baselines';
import { press, waitUntilVisible, type Measurement } from '../measurement';

export const measurement: Measurement = {
  name: 'From a press on a tile',
  baseline: baselinePress,
  prepare: async (page) => {
    for (const name of ['Shop', 'Wiper Blades'])
      await pressButton(page.getByRole('button', { name, exact: true }));
    await page.getByTestId('product-view-title-touchable').first().waitFor();
  },
  measure: async (page) => {
    const tile = { selector: '[data-testid="shelf-list"] a, [data-testid="shelf-list"] [role="link"]' };
    const { pressedAt, answeredAt } = await press(page, tile, { selector: '[data-testid="carousel-view"]' });
    const readableAt = await waitUntilVisible(page, { selector: '[data-testid="vehicle-fitment"]' });
    return {
      'to its picture on its page': answeredAt - pressedAt,
      'to a readable page': readableAt - pressedAt,
    };
  },
};
