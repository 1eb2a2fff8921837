/*
 * Checks the final style of a text: which prop wins where several set the same property, what it
 * takes from the view around it, and when it warns. The console warning is mocked for all tests
 * and cleared before each, so that a test sees its own calls only.
 */
import { render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { View } from '../view/View';
import { Text, type TextProps } from './Text';

const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
beforeEach(() => warn.mockClear());

// Each row holds a name, the props and the part of the style to expect. Main-body has size 14 and
// so a line height of 14 * 1.25 = 17.5, which stays when size 112 raises the font to 18. A line
// height of 1.5 is taken from the size in force: 14 gives 21, 12 gives 18, and the default 16
// gives 24.
test.each<[string, TextProps, TextStyle]>([
  ['plain', {}, { fontFamily: 'sans-serif', fontSize: 16, lineHeight: 20, color: 'rgba(32, 33, 36, 1)' }],
  [
    'headline in bold',
    { fontFamily: 'headline', weight: 'bold' },
    { fontFamily: 'KestrovaCondensedHeavy', fontWeight: '700' },
  ],
  [
    'a variant beats weight, and keeps its line height under another size',
    { variant: 'main-body', weight: 'bold', size: '112' },
    { fontWeight: 'normal', fontSize: 18, lineHeight: 17.5 },
  ],
  ['line height of a size', { lineHeight: 1.5, size: '087' }, { lineHeight: 21 }],
  ['line height of a variant', { lineHeight: 1.5, variant: 'small-body' }, { lineHeight: 18 }],
  ['line height alone', { lineHeight: 1.5 }, { lineHeight: 24 }],
  [
    'own style last',
    { align: 'end', color: 'accent', style: { color: 'red' } },
    { textAlign: 'right', color: 'red' },
  ],
])('%s', (_, props, style) => {
  render(<Text {...props}>Brake pads</Text>);
  expect(screen.getByText('Brake pads')).toHaveStyle(style);
  expect(warn).not.toHaveBeenCalled();
});

test('the "input" variant has no font size of its own', () => {
  render(<Text variant="input">Brake pads</Text>);
  // The style is read directly, since the size must be present as undefined, covering the 16 of
  // the root style.
  expect(screen.getByText('Brake pads').props.style).toMatchObject({ fontSize: undefined, lineHeight: 20 });
});

test('on the accent colour a text is never smaller than 20', () => {
  render(
    <View backgroundColor="accent" textAlign="center">
      <Text variant="display-1">no size</Text>
      <Text size="112">too small</Text>
      <Text size="150">large</Text>
      <Text color="secondary" size="087" align="start">
        other colour
      </Text>
    </View>,
  );
  expect(screen.getByText('no size')).toHaveStyle({ fontSize: 20, textAlign: 'center' });
  expect(screen.getByText('too small')).toHaveStyle({ fontSize: 20, color: 'rgba(255, 255, 255, 1)' });
  expect(screen.getByText('large')).toHaveStyle({ fontSize: 24 });
  expect(screen.getByText('other colour')).toHaveStyle({ fontSize: 14, textAlign: 'left' });
  // Two warnings, for the text without a size and the one at 18. The large text passes, and
  // another colour is not checked.
  expect(warn.mock.calls).toEqual([
    ['on-accent color must be 18px or larger for ADA compliance'],
    ['on-accent color must be 18px or larger for ADA compliance'],
  ]);
});
