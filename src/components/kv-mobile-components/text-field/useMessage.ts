import { useState } from 'react';
import { useValueAfterPress } from '@/platform/press';

interface MessageRules {
  errorMessage?: string;
  maxLength?: number;
  maxLengthMessage?: string;
  validation?: (text: string) => string | undefined;
}

const asError = (text = '') => ({ text, isError: text !== '' });

/** The message under a field: the caller's error, the result of its own validation, or the note that it is full. */
export function useMessage({ errorMessage, maxLength, maxLengthMessage, validation }: MessageRules) {
  const [fromOwner, setFromOwner] = useState(errorMessage);
  const [message, setMessage] = useState(() => asError(errorMessage));
  if (errorMessage !== fromOwner) {
    setFromOwner(errorMessage);
    setMessage(asError(errorMessage));
  }

  return {
    message: useValueAfterPress(message),
    checkLength: (text: string) => {
      const isFull = maxLength !== undefined && text.length >= maxLength;
      setMessage({ text: (isFull && maxLengthMessage) || '', isError: false });
    },
    validate: (text: string) => validation && setMessage(asError(validation(text))),
  };
}
