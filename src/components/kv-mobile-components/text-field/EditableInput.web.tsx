import { TextInput } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, position: number) =>
  (input as unknown as HTMLInputElement).setSelectionRange(position, position);

/** react-native-web has no `onEndEditing`. On a phone, it follows the blur event. */
export const EditableInput = ({ onBlur, onChange, onEdit, onEndEditing, ...others }: EditableInputProps) => (
  <TextInput
    {...others}
    // The selection happens shortly after the focus. In an empty field, it would swallow letters that are typed at
    // once.
    selectTextOnFocus={others.selectTextOnFocus && !!others.value}
    onChange={(event) => {
      onChange?.(event);
      const { value, selectionEnd } = event.target as unknown as HTMLInputElement;
      onEdit(value, selectionEnd ?? value.length);
    }}
    onBlur={(event) => {
      onBlur?.(event);
      onEndEditing?.(event as unknown as Parameters<NonNullable<typeof onEndEditing>>[0]);
    }}
  />
);
