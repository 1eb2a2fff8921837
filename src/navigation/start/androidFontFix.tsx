import { useContext } from 'react';
import type { TextProps } from 'react-native';
import { TextAncestor } from '@/design-system/link/textAncestor';

// The object itself that every module reads its components from. An import would be a copy of it.
const ReactNative: typeof import('react-native') = require('react-native');

/**
 * Some makers' phones draw texts in a face of their own, which is wider than what was measured, and cut them off. Naming
 * the system's face prevents that. A text inside another one goes on in that one's face.
 */
export function enableAndroidFontFix(): void {
  const { Text } = ReactNative;
  const SystemText = ({ style, ...others }: TextProps) => {
    const isInside = useContext(TextAncestor);
    return <Text {...others} style={isInside ? style : [{ fontFamily: 'System' }, style]} />;
  };
  SystemText.displayName = 'Text';
  Object.defineProperty(ReactNative, 'Text', { configurable: true, enumerable: true, value: SystemText });
}
