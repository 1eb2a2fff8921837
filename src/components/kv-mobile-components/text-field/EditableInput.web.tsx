import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

/** react-native-web never says that editing has ended; a phone does, right after the input has lost its focus. */
export const EditableInput = ({
  onBlur,
  onEndEditing,
  ...others
}: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    {...others}
    onBlur={(event) => {
      onBlur?.(event);
      onEndEditing?.(event as unknown as Parameters<NonNullable<typeof onEndEditing>>[0]);
    }}
  />
);
