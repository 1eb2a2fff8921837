/** The kit's pressable surface. A phone brings the rest itself; the browser's twin adds what is missing there. */
export { PressSurface as PlatformPressable } from './PressSurface';
