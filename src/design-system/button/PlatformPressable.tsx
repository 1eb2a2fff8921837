/** The pressable surface of all components. The browser's version adds what react-native-web lacks. */
export { PressSurface as PlatformPressable } from './PressSurface';
