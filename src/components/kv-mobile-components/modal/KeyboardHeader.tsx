/** The height of the bar that other phones show above their keyboard. */
export const KEYBOARD_HEADERBAR_HEIGHT = 45;

interface SimpleKeyboardHeaderProps {
  /** Names the text field that the bar belongs to. */
  nativeID?: string;
}

interface KeyboardHeaderProps extends SimpleKeyboardHeaderProps {
  /** The field's place in its form, and that of the last field. */
  index?: number;
  lastIndex?: number;
  onArrowPress?: (index: number) => void;
}

/** Android's keyboard has its own way to the next field, so these draw nothing. */
export const KeyboardHeader = (_props: KeyboardHeaderProps) => null;
export const SimpleKeyboardHeader = (_props: SimpleKeyboardHeaderProps) => null;
