import type { SvgPlatform } from './types';

/** Drawn by the browser itself. Here react-native-svg would make a touchable object of each line, at every start. */
export const Svg: SvgPlatform['Svg'] = (props) => <svg {...props} />;
export const Path: SvgPlatform['Path'] = (props) => <path {...props} />;
