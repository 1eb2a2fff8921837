import { median, type Measurement } from '../measurement';

export const measurement: Measurement = {
  name: 'A tile of a shelf,',
  entry: 'tile.tsx',
  measure: async (page) => {
    const found = await page.waitForFunction(
      () => (globalThis as { tileTimes?: Record<string, number[]> }).tileTimes,
    );
    const times = (await found.jsonValue()) ?? {};
    const get = (step: string) => ({
      shop: median(times[`shop ${step}`] ?? []),
      baseline: median(times[`baseline ${step}`] ?? []),
    });
    return { mounted: get('mounted'), 're-rendered': get('redrawn') };
  },
};
