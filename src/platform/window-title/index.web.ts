import type { WindowTitlePlatform } from './types';

export const setWindowTitle: WindowTitlePlatform['setWindowTitle'] = (title) => {
  document.title = title;
};
