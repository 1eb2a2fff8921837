import NativeSvg, { Path as NativePath } from 'react-native-svg';
import type { SvgPlatform } from './types';

export const Svg: SvgPlatform['Svg'] = (props) => <NativeSvg {...props} />;
export const Path: SvgPlatform['Path'] = (props) => <NativePath {...props} />;
