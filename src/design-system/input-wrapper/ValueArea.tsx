import type { ComponentProps } from 'react';
import type { StyleProp, TextProps, TextStyle, ViewStyle } from 'react-native';
import { PlatformPressable } from '../button/PlatformPressable';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';

interface ValueAreaProps {
  label?: string;
  /** The chosen value as text. */
  text?: string;
  isOpen: boolean;
  disabled?: boolean;
  required?: boolean;
  popup: 'dialog' | 'listbox';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  attributes?: ComponentProps<typeof PlatformPressable>['attributes'];
  textStyle?: StyleProp<TextStyle>;
  textAttributes?: TextProps;
}

/** Replaces the text input in fields that open a picker. Shows the chosen value, and opens the picker when pressed. */
export function ValueArea({
  label,
  text,
  isOpen,
  disabled = false,
  required,
  popup,
  onPress,
  style,
  attributes,
  textStyle,
  textAttributes,
}: ValueAreaProps) {
  const styles = useStyles(sheet);
  const spoken = {
    role: 'combobox',
    'aria-label': label,
    'aria-expanded': isOpen,
    // A phone reads this value. A browser reads the text inside.
    accessibilityValue: { text },
    // Phones ignore the next two.
    'aria-haspopup': popup,
    'aria-required': required,
  } as const;
  return (
    <PlatformPressable
      onPress={onPress}
      disabled={disabled || isOpen}
      style={[styles.root, style]}
      attributes={{ ...spoken, ...attributes }}
    >
      <Text maxLines={1} style={[styles.text, textStyle]} attributes={textAttributes}>
        {text}
      </Text>
    </PlatformPressable>
  );
}

const sheet = createStyles((theme) => ({
  root: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: theme['unit-4'],
    // Keeps the focus ring clear of the raised label.
    outlineOffset: -6,
  },
  text: { fontSize: theme['font-size-087'], color: theme['color-foreground'] },
}));
