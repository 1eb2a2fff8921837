import { useLayoutEffect } from 'react';
import type { SplashPlatform } from './types';

/** The layer in public/index.html. By itself it goes as soon as the app has drawn something. */
const getLayer = () => globalThis.document?.getElementById('splash');

/** Whatever becomes of the first screen, the rest has to come. */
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
  // Once something is drawn it has gone, and mustn't come back.
  if (!document.getElementById('root')?.hasChildNodes()) getLayer()?.classList.add('kept');
};

export const hideSplash: SplashPlatform['hideSplash'] = ({ fade = false } = {}) => {
  const layer = getLayer();
  if (!layer) return;
  layer.style.pointerEvents = 'none';
  // Once this frame is on the screen.
  requestAnimationFrame(() => setTimeout(end));
  const stillness = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const duration = fade && !stillness ? 250 : 0;
  layer.animate({ opacity: [1, 0] }, { duration, fill: 'forwards' }).onfinish = () => layer.remove();
};
