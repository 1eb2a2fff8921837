import { press as pressLikePeople } from '../../press';
import { bareShelf } from '../bare';
import { press, type Measurement } from '../measurement';

/** The first tile whose picture has come, of a list that isn't the former one any more. */
const newTile = {
  selector: '[data-testid="shelf-list"]:not([data-former]) div:has(> [style*="image/6"])',
};

export const measurement: Measurement = {
  name: 'A shelf:',
  bare: bareShelf,
  prepare: async (page) => {
    await pressLikePeople(page.getByRole('button', { name: 'Shop', exact: true }));
    await page.getByRole('button', { name: 'Brake Pads', exact: true }).waitFor();
    await page.waitForTimeout(1500); // to look what there is
  },
  measure: async (page) => {
    const opening = await press(page, { selector: '[role="button"], button', text: 'Brake Pads' }, newTile);
    await page.waitForTimeout(2000);
    await page.evaluate(() =>
      document.querySelector('[data-testid="shelf-list"]')!.setAttribute('data-former', ''),
    );
    const filter = await press(page, { selector: '[role="button"], button', text: 'On Sale' }, newTile);
    return {
      'from the press to its first tile with a picture': opening.answeredAt - opening.pressedAt,
      'from a filter to the new tiles': filter.answeredAt - filter.pressedAt,
    };
  },
};
