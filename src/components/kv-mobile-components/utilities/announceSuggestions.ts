import { announce } from '@/platform/screen-reader';

/** Tells screen reader users about the suggestions that appear while they type. */
export const announceSuggestions = (count: number) =>
  announce(count === 1 ? '1 suggestion' : `${count} suggestions`);
