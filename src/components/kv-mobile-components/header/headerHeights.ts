export const getSystemBarHeight = () => 56;
/** The header doesn't include the status bar. */
export const getStatusBarHeight = () => 0;
export const getHeaderHeight = () => getSystemBarHeight() + getStatusBarHeight();
