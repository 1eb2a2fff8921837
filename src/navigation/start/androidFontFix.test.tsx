import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { TextAncestor } from '@/design-system/link/textAncestor';
import { enableAndroidFontFix } from './androidFontFix';

test('a text that names no face is drawn in the system face, or in that of the text around it', () => {
  enableAndroidFontFix();
  render(
    <>
      <Text style={{ fontSize: 20 }}>plain</Text>
      <Text style={{ fontFamily: 'KestrovaCondensed' }}>branded</Text>
      <TextAncestor value>
        <Text>inside</Text>
      </TextAncestor>
    </>,
  );
  const styles = ['plain', 'branded', 'inside'].map(
    (text) => StyleSheet.flatten(screen.getByText(text).props.style as TextStyle) ?? {},
  );
  expect(styles).toEqual([{ fontFamily: 'System', fontSize: 20 }, { fontFamily: 'KestrovaCondensed' }, {}]);
});
