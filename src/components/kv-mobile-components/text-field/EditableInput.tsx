import { useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, place: number) => input.setSelection(place, place);

/**
 * A browser does so by itself. A phone only shows the lines of a pasted address as one, and its keyboard puts a blank after
 * an e-mail address that it completes.
 */
function clean(
  text: string,
  { multiline, keyboardType }: Pick<TextInputProps, 'multiline' | 'keyboardType'>,
) {
  if (multiline) return text;
  return keyboardType === 'email-address' ? text.trim() : text.replace(/[\r\n]/g, ' ');
}

export function EditableInput({ value = '', onChange, onEdit, ...others }: EditableInputProps) {
  // Where it was in the text that the phone had by then: who types fast is ahead of what stands in `value`.
  const cursor = useRef<number>(undefined);
  const isPasswordShown = !!others.autoComplete?.endsWith('password') && !others.secureTextEntry;
  return (
    <TextInput
      // Once there is a text, a phone's screen reader says no other name of its field.
      placeholder={others['aria-label']}
      placeholderTextColor="transparent"
      {...others}
      // Some keyboards learn a password that is shown, unless they are told what it is.
      keyboardType={isPasswordShown ? 'visible-password' : others.keyboardType}
      value={value}
      onChange={(event) => {
        onChange?.(event);
        // React Native's types leave it out.
        cursor.current = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
      }}
      onChangeText={(text) => {
        const place = cursor.current ?? text.length;
        // The phone fills a field in with the cursor before its text, where typing never leaves it.
        const isFilledIn = place === 0 && text.length >= value.length;
        onEdit(clean(text, others), isFilledIn ? text.length : place);
      }}
    />
  );
}
