import { type RefObject, useRef } from 'react';
import type { TextInput, TextInputKeyPressEvent } from 'react-native';

const HABIT_MS = 1500;

/** Hands the focus on by itself. The Tab key of a customer who hasn't seen that yet would skip the next part. */
export function useMoveOn() {
  const movedAt = useRef(0);
  return {
    moveOn: (input: RefObject<TextInput | null>) => {
      movedAt.current = Date.now();
      input.current?.focus();
    },
    /** Of the parts that it comes to. */
    onKeyPress: (event: TextInputKeyPressEvent) => {
      if (event.nativeEvent.key === 'Tab' && Date.now() - movedAt.current < HABIT_MS) event.preventDefault();
      movedAt.current = 0;
    },
  };
}
