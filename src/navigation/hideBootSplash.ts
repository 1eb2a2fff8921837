import { wait } from '@/core/wait';
import { loadFonts, waitForUsedFonts } from '@/design-system/theme/fonts';
import { afterSplash, hideSplash, useRenderedEffect } from '@/platform/splash';

/** On a slow network, the shop opens before the fonts are loaded. */
const FONT_TIMEOUT_MS = 2000;

/** Hides the splash screen when the fonts of the first screen are loaded, so that its texts don't jump. */
async function hideBootSplash(): Promise<void> {
  await Promise.race([waitForUsedFonts(), wait(FONT_TIMEOUT_MS)]);
  hideSplash({ fade: true });
  await afterSplash();
  void loadFonts();
}

/** For every screen that can be the first one. */
export function useHideBootSplash(isDrawn = true): void {
  useRenderedEffect(() => {
    if (isDrawn) void hideBootSplash();
  }, [isDrawn]);
}
