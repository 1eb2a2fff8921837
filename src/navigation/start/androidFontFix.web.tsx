/** Not needed in a browser. */
export const enableAndroidFontFix = (): void => {};
