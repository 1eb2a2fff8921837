/*
 * A text input with a border, controlled by its parent.
 */
import { type StyleProp, StyleSheet, TextInput, type TextStyle } from 'react-native';
import { colors } from '../colors/colors';

interface SharedTextInputProps {
  value?: string;
  handleChange: (text: string) => void;
  addedStyles?: StyleProp<TextStyle>;
}

/**
 * `handleChange` gets the whole new text. A parent that passes `value` must update it with that
 * text, or the input goes back to the old one.
 */
const SharedTextInput = ({ value, handleChange, addedStyles }: SharedTextInputProps) => (
  <TextInput value={value} onChangeText={handleChange} style={[styles.input, addedStyles]} />
);

export default SharedTextInput;

const styles = StyleSheet.create({
  input: { margin: 5, padding: 5, borderWidth: 1, borderColor: colors.darkBlack },
});
