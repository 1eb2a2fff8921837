import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Body, Caption, Overline, Title } from '.';

const styleOf = (text: ReactElement) => {
  render(text);
  return StyleSheet.flatten(screen.getByText('Brakes').props.style);
};

test('a flag wins over the style of the caller, and the colour over everything', () => {
  const style = { fontSize: 20, fontWeight: '300', color: 'red' } as const;
  expect(styleOf(<Body style={style}>Brakes</Body>)).toMatchObject(style);
  expect(
    styleOf(
      <Caption style={style} color="#0050B3" bold semiBold>
        Brakes
      </Caption>,
    ),
  ).toMatchObject({ fontSize: 20, fontWeight: '700', color: '#0050B3' });
  expect(styleOf(<Overline>Brakes</Overline>)).toMatchObject({ color: '#787878' });
});

test('an unknown size gets the usual one', () => {
  const usual = { fontSize: 16, lineHeight: 24, fontWeight: '700' };
  expect(styleOf(<Title>Brakes</Title>)).toMatchObject(usual);
  expect(styleOf(<Title size={7 as 1}>Brakes</Title>)).toMatchObject(usual);
});
