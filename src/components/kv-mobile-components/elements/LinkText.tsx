/*
 * An underlined text that reacts to a press if it has a handler or an address. `LinkButton` passes
 * null for `onPress` to leave the press to its touchable.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { colors } from '../colors/colors';
import { followLink } from './followLink';

interface LinkTextProps {
  title: string;
  /** Null makes the text unpressable, even with `linkTo`. */
  onPress?: (() => void) | null;
  /** The system opens this address. */
  linkTo?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/**
 * Null and undefined differ for `onPress`: with a `linkTo`, undefined still opens the address,
 * while null switches the press off. `color` comes first in the styles, so `style` can override
 * it.
 */
const LinkText = ({
  title,
  onPress,
  linkTo,
  color = colors.gray5,
  style,
  testID,
  accessibilityLabel,
}: LinkTextProps) => (
  <Text
    testID={testID}
    aria-label={accessibilityLabel}
    onPress={
      onPress || (linkTo && onPress !== null) ? ignoreDoubleTap(() => followLink(linkTo, onPress)) : undefined
    }
    style={[{ color }, styles.text, style]}
  >
    {title}
  </Text>
);

export default LinkText;

const styles = StyleSheet.create({ text: { fontSize: 14, textDecorationLine: 'underline' } });
