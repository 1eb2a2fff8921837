import { requestStoreRating } from '@/platform/store-rating';
import { APP_LAUNCHED_COUNT_KEY } from './constants';
import { ServiceModuleBridge } from './environment/serviceModuleBridge';
import { trackAppLaunchedCount } from './ratingPrompt';

jest.mock('@/platform/store-rating', () => ({ requestStoreRating: jest.fn(async () => {}) }));

test.each([
  { stored: '', next: '1', prompts: 0 },
  { stored: 'many', next: '1', prompts: 0 },
  { stored: '9', next: '10', prompts: 0 },
  { stored: '10', next: '0', prompts: 1 },
])('a launch after $stored: $next stored, $prompts prompts', async ({ stored, next, prompts }) => {
  jest.mocked(requestStoreRating).mockClear();
  await ServiceModuleBridge.saveToKeyStore(APP_LAUNCHED_COUNT_KEY, stored);

  await trackAppLaunchedCount();

  expect(await ServiceModuleBridge.getFromKeyStore(APP_LAUNCHED_COUNT_KEY)).toBe(next);
  expect(requestStoreRating).toHaveBeenCalledTimes(prompts);
});
