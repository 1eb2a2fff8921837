import { press as pressLikePeople } from '../../press';
import { baselineShelf } from '../baselines';
import { press, type Measurement } from '../measurement';

/** The first tile with a loaded picture, in a list that isn't marked as the old one. */
const newTile = {
  selector: '[data-testid="shelf-list"]:not([data-old]) div:has(> [style*="image/6"])',
};

export const measurement: Measurement = {
  name: 'A shelf:',
  baseline: baselineShelf,
  prepare: async (page) => {
    await pressLikePeople(page.getByRole('button', { name: 'Shop', exact: true }));
    await page.getByRole('button', { name: 'Brake Pads', exact: true }).waitFor();
    await page.waitForTimeout(1500); // the customer looks at the screen
  },
  measure: async (page) => {
    const opening = await press(page, { selector: '[role="button"], button', text: 'Brake Pads' }, newTile);
    await page.waitForTimeout(2000);
    await page.evaluate(() =>
      document.querySelector('[data-testid="shelf-list"]')!.setAttribute('data-old', ''),
    );
    const filter = await press(page, { selector: '[role="button"], button', text: 'On Sale' }, newTile);
    return {
      'from the press to its first tile with a picture': opening.answeredAt - opening.pressedAt,
      'from a filter to the new tiles': filter.answeredAt - filter.pressedAt,
    };
  },
};
