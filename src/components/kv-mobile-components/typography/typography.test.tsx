/*
 * Renders the text components and looks at the style and line limit that result. The style tests
 * share a helper that flattens the style, so they compare final values and not the order in which
 * styles were merged.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import { Body, Caption, MAX_FONT_SCALE, Overline, Title } from '.';

const styleOf = (text: ReactElement) => {
  render(text);
  return StyleSheet.flatten(screen.getByText('Brakes').props.style);
};

test("a flag overrides the caller's style, and `color` overrides everything", () => {
  const style = { fontSize: 20, fontWeight: '300', color: 'red' } as const;
  expect(styleOf(<Body style={style}>Brakes</Body>)).toMatchObject(style);
  // The caller's font size of 20 stays, because no prop replaces it. With both flags set, bold
  // wins with 700.
  expect(
    styleOf(
      <Caption style={style} color="#0050B3" bold semiBold>
        Brakes
      </Caption>,
    ),
  ).toMatchObject({ fontSize: 20, fontWeight: '700', color: '#0050B3' });
  expect(styleOf(<Overline>Brakes</Overline>)).toMatchObject({ color: '#787878' });
});

test('an unknown size becomes the default size', () => {
  const usual = { fontSize: 16, lineHeight: 24, fontWeight: '700' };
  expect(styleOf(<Title>Brakes</Title>)).toMatchObject(usual);
  expect(styleOf(<Title size={7 as 1}>Brakes</Title>)).toMatchObject(usual);
});

test('large text gets more lines, unless its font scale is limited', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.5);
  render(
    <>
      <Body numberOfLines={2}>Front brake pads</Body>
      <Title numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE}>
        Checkout
      </Title>
    </>,
  );
  // At a font scale of 1.5, a limit of 2 lines grows to 5, which is more than the proportional 3.
  expect(screen.getByText('Front brake pads').props.numberOfLines).toBe(5);
  expect(screen.getByText('Checkout').props.numberOfLines).toBe(1);
});
