/*
 * Text in a condensed font, with a size of 16 and a dark color unless `style` overrides them.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import { colors } from '../colors/colors';

const SharedTextField = ({ style, children = '', ...others }: TextProps) => (
  <Text {...others} style={[styles.text, style]}>
    {children}
  </Text>
);

export default SharedTextField;

const styles = StyleSheet.create({
  text: { fontFamily: 'KestrovaCondensed', fontSize: 16, color: colors.darkBlack },
});
