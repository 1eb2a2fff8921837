import { press } from '../../press';
import { baselineScroll } from '../baselines';
import { scroll, type Measurement } from '../measurement';

const FRAMES = 60;

export const measurement: Measurement = {
  name: `Scrolling the picker's years for ${FRAMES} frames`,
  baseline: baselineScroll(FRAMES),
  prepare: async (page) => {
    const steps = ['Vehicle', 'ADD VEHICLE', 'Search by Year, Make, Model and Engine'];
    for (const name of steps) await press(page.getByRole('button', { name, exact: true }));
    await page.getByRole('menuitem').first().waitFor();
  },
  measure: (page) => scroll(page, { selector: '[role="menuitem"]' }, FRAMES),
};
