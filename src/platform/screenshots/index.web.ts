import { addVendorListener } from '../vendors/events';
import type { ScreenshotsPlatform } from './types';

/** A page can't know. Its event comes from tests. */
export const addScreenshotListener: ScreenshotsPlatform['addScreenshotListener'] = (listener) =>
  addVendorListener('didTakeScreenshot', listener);

/** Nor can it keep anybody from it. */
export const preventScreenshots: ScreenshotsPlatform['preventScreenshots'] = () => () => {};
