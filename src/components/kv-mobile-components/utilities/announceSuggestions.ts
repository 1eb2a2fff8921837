import { announce } from '@/platform/screen-reader';

/** For who can't see them come while they type. */
export const announceSuggestions = (count: number) =>
  announce(count === 1 ? '1 suggestion' : `${count} suggestions`);
