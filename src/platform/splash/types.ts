import type { useEffect } from 'react';

export interface SplashPlatform {
  /** Called before the first render: the splash screen stays until `hideSplash`. */
  keepSplash: () => void;
  hideSplash: (options?: { fade?: boolean }) => void;
  /**
   * An effect that runs as soon as what was drawn can be shown. A browser shows it with its next frame, so the effect comes
   * before that; a phone still has to put its views in place.
   */
  useRenderedEffect: typeof useEffect;
  /**
   * Resolves once the first screen can be seen and used. A browser draws with the one thread that does everything else
   * as well, so what the first screen doesn't need waits for this. On a phone it resolves at once.
   */
  afterSplash: () => Promise<void>;
}
