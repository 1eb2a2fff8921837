/** Phones tell a swipe on a line from a swipe on the tabs. */
export const canSwipeTabs = true;
