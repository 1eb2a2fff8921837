/** A browser draws in the system's face by itself. */
export const enableAndroidFontFix = (): void => {};
