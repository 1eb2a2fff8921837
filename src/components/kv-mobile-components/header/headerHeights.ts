export const getSystemBarHeight = () => 56;
/** The bar of the system stands outside the header. */
export const getStatusBarHeight = () => 0;
export const getHeaderHeight = () => getSystemBarHeight() + getStatusBarHeight();
