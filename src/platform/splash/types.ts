import type { useEffect } from 'react';

export interface SplashPlatform {
  /** Keeps the splash screen until `hideSplash`. Call it before the first render. */
  keepSplash: () => void;
  hideSplash: (options?: { fade?: boolean }) => void;
  /**
   * An effect that runs as soon as the rendered screen can be shown. In a browser, that is before the next paint. A
   * phone has to mount its views first.
   */
  useRenderedEffect: typeof useEffect;
  /**
   * Resolves once the first screen is visible and usable. Work that this screen doesn't need waits for it, as a browser
   * renders on the same thread. On a phone it resolves at once.
   */
  afterSplash: () => Promise<void>;
}
