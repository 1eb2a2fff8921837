import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { TextAncestor } from '@/design-system/link/textAncestor';
import { enableAndroidFontFix } from './androidFontFix';

beforeAll(enableAndroidFontFix);

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style as TextStyle) ?? {};

test('a text without a font gets the system font, or that of the outer text', () => {
  render(
    <>
      <Text style={{ fontSize: 20 }}>plain</Text>
      <Text style={{ fontFamily: 'KestrovaCondensed' }}>branded</Text>
      <TextAncestor value>
        <Text>inside</Text>
      </TextAncestor>
    </>,
  );
  const styles = ['plain', 'branded', 'inside'].map(styleOf);
  expect(styles).toEqual([{ fontFamily: 'System', fontSize: 20 }, { fontFamily: 'KestrovaCondensed' }, {}]);
});

test('only texts that can wrap or end in dots shrink in a row', () => {
  render(
    <>
      <Text>Front brake pads</Text>
      <Text numberOfLines={1}>Windshield</Text>
      <Text>
        Now <Text>$12.99</Text>
      </Text>
      <Text>
        {'$'}
        {24.99}{' '}
      </Text>
    </>,
  );
  const shrinks = (text: string) => !!styleOf(text).flexShrink;
  expect(['Front brake pads', 'Windshield', 'Now $12.99'].filter(shrinks)).toHaveLength(3);
  expect(shrinks('$24.99')).toBe(false);
});
