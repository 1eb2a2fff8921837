import { useContext } from 'react';
import type { TextProps } from 'react-native';
import { getPlainText } from '@/design-system/button/getPlainText';
import { TextAncestor } from '@/design-system/link/textAncestor';

// The object itself that every module reads its components from. An import would be a copy of it.
const ReactNative: typeof import('react-native') = require('react-native');

const word = { fontFamily: 'System' };
/** So little, because in a column it would cost a heading its last line. There the list below it gives way. */
const words = { ...word, flexShrink: 0.01 };

/** A price, say, or an icon: it can't go on in another line, nor end in dots. */
const isOneWord = ({ children, numberOfLines }: TextProps) =>
  !numberOfLines && !/\S\s+\S/.test(getPlainText(children) ?? 'with elements');

/**
 * Some makers' phones draw texts in a face of their own, which is wider than what was measured, and cut them off. Naming
 * the system's face prevents that. A text inside another one goes on in that one's face.
 *
 * In a row, a phone's texts also push what stands beside them off the screen. These give way to it, as in a browser.
 */
export function enableAndroidFontFix(): void {
  const { Text } = ReactNative;
  const SystemText = ({ style, ...others }: TextProps) => {
    const isInside = useContext(TextAncestor);
    return <Text {...others} style={isInside ? style : [isOneWord(others) ? word : words, style]} />;
  };
  SystemText.displayName = 'Text';
  Object.defineProperty(ReactNative, 'Text', { configurable: true, enumerable: true, value: SystemText });
}
