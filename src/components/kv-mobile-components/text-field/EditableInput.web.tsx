import { TextInput } from 'react-native';
import type { EditableInputProps } from './EditableInputProps';

export const placeCursor = (input: TextInput, place: number) =>
  (input as unknown as HTMLInputElement).setSelectionRange(place, place);

/** react-native-web never says that editing has ended; a phone does, right after the input has lost its focus. */
export const EditableInput = ({ onBlur, onChange, onEdit, onEndEditing, ...others }: EditableInputProps) => (
  <TextInput
    {...others}
    // It comes a moment after the focus: in an empty field it would only take the first letters of who types at once.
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
