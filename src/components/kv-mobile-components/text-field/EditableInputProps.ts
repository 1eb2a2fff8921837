import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface EditableInputProps extends Omit<TextInputProps, 'onChangeText'> {
  /** Called with the new text and the cursor position. */
  onEdit: (text: string, cursor: number) => void;
  ref?: Ref<TextInput>;
}
