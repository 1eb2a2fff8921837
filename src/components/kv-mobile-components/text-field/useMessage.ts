import { useState } from 'react';

interface MessageRules {
  errorMessage?: string;
  maxLength?: number;
  maxLengthMessage?: string;
  validation?: (text: string) => string | undefined;
}

/** The line under a field: an error of its owner or of its own check, or the note that it is full. */
export function useMessage({ errorMessage, maxLength, maxLengthMessage, validation }: MessageRules) {
  const [fromOwner, setFromOwner] = useState(errorMessage);
  const [message, setMessage] = useState(errorMessage ?? '');
  const [isError, setIsError] = useState(!!errorMessage);

  const show = (text = '', asError = text !== '') => {
    setMessage(text);
    setIsError(asError);
  };
  if (errorMessage !== fromOwner) {
    setFromOwner(errorMessage);
    show(errorMessage);
  }

  return {
    message,
    isError,
    checkLength: (text: string) => {
      if (maxLength === undefined || text.length < maxLength) show('');
      else if (maxLengthMessage) show(maxLengthMessage, false);
    },
    validate: (text: string) => validation && show(validation(text)),
  };
}
