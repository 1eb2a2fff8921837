/** The height of the bar that iPhones show above the keyboard. */
export const KEYBOARD_HEADERBAR_HEIGHT = 45;

interface SimpleKeyboardHeaderProps {
  /** The id of the text field that the bar belongs to. */
  nativeID?: string;
}

interface KeyboardHeaderProps extends SimpleKeyboardHeaderProps {
  /** The index of the field in its form, and that of the last field. */
  index?: number;
  lastIndex?: number;
  onArrowPress?: (index: number) => void;
}

/** Renders nothing: Android's keyboard has its own button for the next field. */
export const KeyboardHeader = (_props: KeyboardHeaderProps) => null;
export const SimpleKeyboardHeader = (_props: SimpleKeyboardHeaderProps) => null;
