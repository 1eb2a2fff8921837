import { useRef } from 'react';
import { TextInput } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, place: number) => input.setSelection(place, place);

export function EditableInput({ value = '', onEdit, onSelectionChange, ...others }: EditableInputProps) {
  // A phone tells of the new place only after the new text, but what stands behind the cursor never changes.
  const cursor = useRef<number>(undefined);
  return (
    <TextInput
      {...others}
      value={value}
      onSelectionChange={(event) => {
        onSelectionChange?.(event);
        cursor.current = event.nativeEvent.selection.end;
      }}
      onChangeText={(text) => {
        const behind = Math.max(0, value.length - (cursor.current ?? value.length));
        onEdit(text, Math.max(0, text.length - behind));
      }}
    />
  );
}
