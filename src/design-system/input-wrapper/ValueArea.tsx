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

/** Stands in the input frame where a text field has its input: shows a value, and opens what chooses it. */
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
    // A browser reads the text inside as the value, a phone reads this.
    accessibilityValue: { text },
    // Only a browser knows these two.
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
    // Keeps the keyboard's ring clear of the raised label.
    outlineOffset: -6,
  },
  text: { fontSize: theme['font-size-087'], color: theme['color-foreground'] },
}));
