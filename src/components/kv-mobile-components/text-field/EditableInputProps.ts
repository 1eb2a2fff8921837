import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface EditableInputProps extends Omit<TextInputProps, 'onChangeText'> {
  /** Told the new text, and the place of the cursor in it. */
  onEdit: (text: string, cursor: number) => void;
  ref?: Ref<TextInput>;
}
