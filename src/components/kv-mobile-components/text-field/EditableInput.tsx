import { useRef } from 'react';
import { TextInput } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, place: number) => input.setSelection(place, place);

export function EditableInput({ value = '', onChange, onEdit, ...others }: EditableInputProps) {
  // Where it was in the text that the phone had by then: who types fast is ahead of what stands in `value`.
  const cursor = useRef<number>(undefined);
  return (
    <TextInput
      // Once there is a text, a phone's screen reader says no other name of its field.
      placeholder={others['aria-label']}
      placeholderTextColor="transparent"
      {...others}
      value={value}
      onChange={(event) => {
        onChange?.(event);
        // React Native's types leave it out.
        cursor.current = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
      }}
      onChangeText={(text) => {
        // A browser does so by itself. A phone only shows the lines of a pasted address as one.
        const line = others.multiline ? text : text.replace(/[\r\n]/g, ' ');
        const place = cursor.current ?? text.length;
        // The phone fills a field in with the cursor before its text, where typing never leaves it.
        const isFilledIn = place === 0 && text.length >= value.length;
        onEdit(line, isFilledIn ? text.length : place);
      }}
    />
  );
}
