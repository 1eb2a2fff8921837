/**
 * Nothing to load on a phone: the build contains the brand's fonts, each with its weight (app.json). A font that is
 * loaded at run time has no weight, and React Native would use the system's bold font for bold texts.
 */
export const loadFonts = async (): Promise<void> => {};
export const waitForUsedFonts = async (): Promise<void> => {};
