/** The app's fonts in a browser, for elements that react-native-web doesn't render. */
export const SYSTEM_FONT = 'Roboto, Helvetica, Arial, sans-serif';
