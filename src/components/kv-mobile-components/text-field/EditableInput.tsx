import { useRef } from 'react';
import { TextInput } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, place: number) => input.setSelection(place, place);

export function EditableInput({ onChange, onEdit, ...others }: EditableInputProps) {
  // Where it was in the text that the phone had by then: who types fast is ahead of what stands in `value`.
  const cursor = useRef<number>(undefined);
  return (
    <TextInput
      // Once there is a text, a phone's screen reader says no other name of its field.
      placeholder={others['aria-label']}
      placeholderTextColor="transparent"
      {...others}
      onChange={(event) => {
        onChange?.(event);
        // React Native's types leave it out.
        cursor.current = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
      }}
      onChangeText={(text) => {
        const place = cursor.current ?? -1;
        // A browser does so by itself. A phone only shows the lines of a pasted address as one.
        const line = others.multiline ? text : text.replace(/[\r\n]/g, ' ');
        // A text that was filled in, and not typed, has no cursor.
        onEdit(line, place < 0 ? text.length : place);
      }}
    />
  );
}
