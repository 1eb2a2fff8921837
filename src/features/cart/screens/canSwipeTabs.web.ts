/** In a browser, one swipe would both remove a line and change the tab. */
export const canSwipeTabs = false;
