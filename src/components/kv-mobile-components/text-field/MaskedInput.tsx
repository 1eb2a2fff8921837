import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useActionAfterRender } from '@/platform/press';
import { editMasked } from './applyMask';
import { EditableInput, placeCursor } from './EditableInput';

interface MaskedInputProps extends Omit<TextInputProps, 'onChangeText'> {
  /**
   * A pattern with a 9 for each digit, such as `PHONE_MASK`, or a function that returns the pattern for the typed
   * text. Without it, the text stays as typed.
   */
  mask?: string | ((typed: string) => string);
  /** Also called with the extra digits that were typed after the pattern was full. */
  onChangeText?: (text: string, extraDigits: string) => void;
  ref?: Ref<TextInput>;
}

/**
 * A text input that formats its digits and keeps the cursor in place during corrections. Pass it to the design
 * system's `TextField` as `renderTextInput`.
 */
export function MaskedInput({
  mask,
  onChangeText,
  onSubmitEditing,
  onBlur,
  maxLength,
  ref,
  ...others
}: MaskedInputProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current!);
  const [cursor, setCursor] = useState<{ place: number }>();

  // Setting a formatted text moves the cursor to the end, so it is restored here.
  useLayoutEffect(() => {
    if (cursor && input.current) placeCursor(input.current, cursor.place);
  }, [cursor]);

  return (
    <EditableInput
      {...others}
      ref={input}
      onSubmitEditing={useActionAfterRender(onSubmitEditing)}
      onBlur={useActionAfterRender(onBlur)}
      onEdit={(typed, typedCursor) => {
        const pattern = typeof mask === 'function' ? mask(typed) : mask;
        const edit = pattern
          ? editMasked(typed, typedCursor, pattern)
          : { text: typed, cursor: typedCursor, rest: '' };
        onChangeText?.(edit.text, edit.rest);
        if (edit.text !== typed) setCursor({ place: edit.cursor });
      }}
      // Pasted text may be longer before it is reduced to its digits.
      maxLength={mask ? undefined : maxLength}
    />
  );
}
