import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useActionAfterRender } from '@/platform/press';
import { editMasked } from './applyMask';
import { EditableInput, placeCursor } from './EditableInput';

interface MaskedInputProps extends Omit<TextInputProps, 'onChangeText'> {
  /**
   * A pattern in which each 9 takes one digit, such as `PHONE_MASK`, or how to find it by what was typed. Without one, the
   * text stays as typed.
   */
  mask?: string | ((typed: string) => string);
  /** Also told the digits that were typed on when the pattern was full. */
  onChangeText?: (text: string, rest: string) => void;
  ref?: Ref<TextInput>;
}

/**
 * A text input that keeps its digits in the pattern, and the cursor where the customer is correcting them. The design
 * system's `TextField` takes it by `renderTextInput`.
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

  // A text that differs from what was typed has moved it to the end.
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
      // What is pasted may be longer before its digits are taken out.
      maxLength={mask ? undefined : maxLength}
    />
  );
}
