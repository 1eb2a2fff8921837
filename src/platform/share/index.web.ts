import type { SharePlatform } from './types';

export const share: SharePlatform['share'] = async ({ title, message }) => {
  if (!('share' in navigator)) {
    await (navigator as Navigator).clipboard.writeText(message);
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message });
    return 'shared';
  } catch (error) {
    if ((error as Error).name === 'AbortError') return 'dismissed';
    throw error;
  }
};
