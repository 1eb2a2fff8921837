import NativeSvg, { Path as NativePath, SvgXml as NativeSvgXml } from 'react-native-svg';
import type { SvgPlatform } from './types';

export const Svg: SvgPlatform['Svg'] = (props) => <NativeSvg {...props} />;
export const Path: SvgPlatform['Path'] = (props) => <NativePath {...props} />;
export const SvgXml: SvgPlatform['SvgXml'] = (props) => <NativeSvgXml {...props} aria-hidden />;
