import { useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, position: number) => input.setSelection(position, position);

/**
 * Replaces line breaks, and trims e-mail addresses, as browsers do by themselves. On a phone, pasted text may contain
 * line breaks, and the keyboard adds a blank after an e-mail address that it completes.
 */
function clean(
  text: string,
  { multiline, keyboardType }: Pick<TextInputProps, 'multiline' | 'keyboardType'>,
) {
  if (multiline) return text;
  return keyboardType === 'email-address' ? text.trim() : text.replace(/[\r\n]/g, ' ');
}

export function EditableInput({ value = '', onChange, onEdit, ...others }: EditableInputProps) {
  // The cursor in the native text, which may be ahead of `value` while the user types fast.
  const cursor = useRef<number>(undefined);
  const isPasswordShown = !!others.autoComplete?.endsWith('password') && !others.secureTextEntry;
  return (
    <TextInput
      // Android's screen reader uses only the placeholder as the name of a field with text.
      placeholder={others['aria-label']}
      placeholderTextColor="transparent"
      {...others}
      // Some keyboards would learn a visible password without this type.
      keyboardType={isPasswordShown ? 'visible-password' : others.keyboardType}
      value={value}
      onChange={(event) => {
        onChange?.(event);
        // `selection` is missing in React Native's types.
        cursor.current = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
      }}
      onChangeText={(text) => {
        const position = cursor.current ?? text.length;
        // Autofill leaves the cursor before the text, which typing never does.
        const isFilledIn = position === 0 && text.length >= value.length;
        onEdit(clean(text, others), isFilledIn ? text.length : position);
      }}
    />
  );
}
