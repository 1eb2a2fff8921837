/*
 * A touchable with a text label and no look of its own, which comes from the two style props.
 */
import { type StyleProp, Text, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';

interface SharedButtonProps {
  label: string;
  handleOnPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The arrow function drops the press event, so `handleOnPress` gets no arguments.
 */
const SharedButton = ({ label, handleOnPress, buttonStyle, textStyle }: SharedButtonProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={() => handleOnPress()} style={buttonStyle}>
    <Text style={textStyle}>{label}</Text>
  </TouchableOpacity>
);

export default SharedButton;
