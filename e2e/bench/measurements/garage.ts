import { baselinePress } from '../baselines';
import { press, type Measurement } from '../measurement';

export const measurement: Measurement = {
  name: 'Opening the garage for the first time',
  baseline: baselinePress,
  prepare: (page) => page.getByText('No Vehicle Selected').waitFor(),
  measure: async (page) => {
    const tab = { selector: '[role="button"]', text: 'Vehicle' };
    const { pressedAt, answeredAt } = await press(page, tab, {
      selector: 'h1, h2',
      text: 'No Vehicle Selected',
    });
    return answeredAt - pressedAt;
  },
};
