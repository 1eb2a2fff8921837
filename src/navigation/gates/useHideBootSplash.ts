import { useDrawnEffect } from '@/platform/splash';
import { hideBootSplash } from '../hideBootSplash';

/** For what may be the first screen of a start, as soon as there is something to see. */
export function useHideBootSplash(isDrawn = true): void {
  useDrawnEffect(() => {
    if (isDrawn) void hideBootSplash();
  }, [isDrawn]);
}
