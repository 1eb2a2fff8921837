import type { SplashPlatform } from './types';

/** The layer in public/index.html. By itself it goes as soon as the app has drawn something. */
const getLayer = () => globalThis.document?.getElementById('splash');

export const keepSplash: SplashPlatform['keepSplash'] = () => getLayer()?.classList.add('kept');

export const hideSplash: SplashPlatform['hideSplash'] = ({ fade = false } = {}) => {
  const layer = getLayer();
  if (!layer) return;
  layer.style.pointerEvents = 'none';
  const stillness = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const duration = fade && !stillness ? 250 : 0;
  layer.animate({ opacity: [1, 0] }, { duration, fill: 'forwards' }).onfinish = () => layer.remove();
};
