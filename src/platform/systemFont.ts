/** The typefaces in which the app writes in a browser, for what is drawn without react-native-web. */
export const SYSTEM_FONT = 'Roboto, Helvetica, Arial, sans-serif';
