import { addVendorListener } from '../vendors/events';
import type { ScreenshotsPlatform } from './types';

/** A page can't detect screenshots. Only tests send this event. */
export const addScreenshotListener: ScreenshotsPlatform['addScreenshotListener'] = (listener) =>
  addVendorListener('didTakeScreenshot', listener);

/** A page can't prevent screenshots. */
export const preventScreenshots: ScreenshotsPlatform['preventScreenshots'] = () => () => {};
