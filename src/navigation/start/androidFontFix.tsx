import { useContext } from 'react';
import type { TextProps } from 'react-native';
import { getPlainText } from '@/design-system/button/getPlainText';
import { TextAncestor } from '@/design-system/link/textAncestor';

// `require` returns the object that all modules use. An import would be a copy, which can't be patched.
const ReactNative: typeof import('react-native') = require('react-native');

const rigidText = { fontFamily: 'System' };
/** The value is small, because in a column a heading would lose its last line instead of the list below it shrinking. */
const shrinkingText = { ...rigidText, flexShrink: 0.01 };

/** A single word, such as a price, can neither wrap nor end in dots. */
const isOneWord = ({ children, numberOfLines }: TextProps) =>
  !numberOfLines && !/\S\s+\S/.test(getPlainText(children) ?? 'with elements');

/**
 * Some phones render texts in the maker's own font, which is wider than measured, so the texts are cut off. Naming the
 * system font prevents that. A nested text keeps the font of the outer one.
 *
 * On a phone, a long text also pushes its neighbours in a row off the screen. These texts shrink instead, as in a browser.
 */
export function enableAndroidFontFix(): void {
  const { Text } = ReactNative;
  const SystemText = ({ style, ...others }: TextProps) => {
    const isInside = useContext(TextAncestor);
    return (
      <Text {...others} style={isInside ? style : [isOneWord(others) ? rigidText : shrinkingText, style]} />
    );
  };
  SystemText.displayName = 'Text';
  Object.defineProperty(ReactNative, 'Text', { configurable: true, enumerable: true, value: SystemText });
}
