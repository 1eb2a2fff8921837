import NativeSvg, { Path as NativePath, SvgXml } from 'react-native-svg';
import type { SvgPlatform } from './types';

export const Svg: SvgPlatform['Svg'] = (props) => <NativeSvg {...props} />;
export const Path: SvgPlatform['Path'] = (props) => <NativePath {...props} />;
export const SvgText: SvgPlatform['SvgText'] = (props) => <SvgXml {...props} aria-hidden />;
