import { median, type Measurement } from '../measurement';

export const measurement: Measurement = {
  name: 'A tile of a shelf,',
  entry: 'tile.tsx',
  measure: async (page) => {
    const found = await page.waitForFunction(
      () => (globalThis as { tileTimes?: Record<string, number[]> }).tileTimes,
    );
    const times = Object.entries((await found.jsonValue()) ?? {});
    return Object.fromEntries(times.map(([name, all]) => [name, median(all)]));
  },
};
