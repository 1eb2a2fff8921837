/** A browser tells both of the same swipe: it would take a line out of the cart and turn the page as well. */
export const canSwipeTabs = false;
