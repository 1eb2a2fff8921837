import { press } from '../../press';
import { scroll, type Measurement } from '../measurement';

export const measurement: Measurement = {
  name: "Scrolling the picker's years for 60 frames",
  prepare: async (page) => {
    const steps = ['Vehicle', 'ADD VEHICLE', 'Search by Year, Make, Model and Engine'];
    for (const name of steps) await press(page.getByRole('button', { name, exact: true }));
    await page.getByRole('menuitem').first().waitFor();
  },
  measure: (page) => scroll(page, { selector: '[role="menuitem"]' }, 60),
};
