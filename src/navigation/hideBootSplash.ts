import { wait } from '@/core/wait';
import { loadFonts, waitForUsedFonts } from '@/design-system/theme/fonts';
import { afterSplash, hideSplash, useRenderedEffect } from '@/platform/splash';

/** On a slow network the typefaces may come late, but the shop opens. */
const FONT_TIMEOUT_MS = 2000;

/** Fades the splash screen out once the texts and icons of the first screen can be drawn as they shall stay. */
async function hideBootSplash(): Promise<void> {
  await Promise.race([waitForUsedFonts(), wait(FONT_TIMEOUT_MS)]);
  hideSplash({ fade: true });
  // The next screens find theirs.
  await afterSplash();
  void loadFonts();
}

/** For what may be the first screen of a start, as soon as there is something to see. */
export function useHideBootSplash(isDrawn = true): void {
  useRenderedEffect(() => {
    if (isDrawn) void hideBootSplash();
  }, [isDrawn]);
}
