/**
 * A phone has nothing to load: its build carries the brand's faces, each under its weight (app.json). A face loaded at
 * run time has no weight, and React Native then draws the system's bold wherever a text asks for one.
 */
export const loadFonts = async (): Promise<void> => {};
export const waitForUsedFonts = async (): Promise<void> => {};
