import { useLayoutEffect } from 'react';
import type { SplashPlatform } from './types';

/** The layer in public/index.html. It disappears once the app has rendered, unless it has the class "kept". */
const getLayer = () => globalThis.document?.getElementById('splash');

/** The rest of the app must load even if the first screen fails. */
const MAX_WAIT_MS = 3000;

let end = () => {};
const ended = new Promise<void>((resolve) => {
  end = resolve;
});
if (getLayer()) setTimeout(end, MAX_WAIT_MS);
else end();

export const afterSplash: SplashPlatform['afterSplash'] = () => ended;

export const useRenderedEffect: SplashPlatform['useRenderedEffect'] = useLayoutEffect;

export const keepSplash: SplashPlatform['keepSplash'] = () => {
  // After the first render the layer is hidden, and must not come back.
  if (!document.getElementById('root')?.hasChildNodes()) getLayer()?.classList.add('kept');
};

export const hideSplash: SplashPlatform['hideSplash'] = ({ fade = false } = {}) => {
  const layer = getLayer();
  if (!layer) return;
  layer.style.pointerEvents = 'none';
  // Runs after this frame is on the screen.
  requestAnimationFrame(() => setTimeout(end));
  const isMotionReduced = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const duration = fade && !isMotionReduced ? 250 : 0;
  layer.animate({ opacity: [1, 0] }, { duration, fill: 'forwards' }).onfinish = () => layer.remove();
};
