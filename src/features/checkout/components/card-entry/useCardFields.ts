import { type Dispatch, type SetStateAction, useId, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { applyMask, DATE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { describeByHint } from '@/components/kv-mobile-components/text-field/FieldHint';
import { useLabelProgress } from '@/components/kv-mobile-components/text-field/useLabelProgress';
import { useValueAfterPress } from '@/platform/press';
import {
  type CardInputErrors,
  CVV_MASK,
  createValidators,
  getCardType,
  getNumberMask,
  hasAllDigits,
  noErrors,
} from './cardInput';

export interface CreditCardInputProps {
  /** The types that the shop takes, such as "VISA". */
  availableCards: readonly string[];
  cardNumber: string;
  /** "MM/YY" */
  expirationDate: string;
  cvv: string;
  errors: CardInputErrors;
  setErrors: Dispatch<SetStateAction<CardInputErrors>>;
  onChangeCreditCardText: (text: string) => void;
  onExpirationDateChange: (text: string) => void;
  onChangeCVV: (text: string) => void;
}

type Part = keyof CardInputErrors;

/** What the three parts of a card check, and how they hand the focus on. */
export function useCardFields({
  availableCards,
  cardNumber,
  expirationDate,
  cvv,
  errors,
  setErrors,
  onChangeCreditCardText,
  onExpirationDateChange,
  onChangeCVV,
}: CreditCardInputProps) {
  const [focused, setFocused] = useState<Part>();
  const dateInput = useRef<TextInput>(null);
  const codeInput = useRef<TextInput>(null);
  const { progress, moveLabel } = useLabelProgress(cardNumber);
  const hintId = useId();
  const error = useValueAfterPress(focused ? errors[focused] : errors.number || errors.exp || errors.cvv);

  const type = getCardType(cardNumber);
  const findError = createValidators(availableCards, type);
  const check = (part: Part, text: string) =>
    setErrors((others) => ({ ...others, [part]: findError[part](text) }));
  const isAccepted = !findError.number(cardNumber);

  // On a slow phone the next part gets the focus only after somebody has typed on.
  function changeNumber(text: string, rest: string) {
    onChangeCreditCardText(text);
    if (rest && !expirationDate && !findError.number(text))
      onExpirationDateChange(applyMask(rest, DATE_MASK));
    if (text === cardNumber) return;
    if (isAccepted) {
      // Another card has another date and code.
      onExpirationDateChange('');
      onChangeCVV('');
      setErrors(({ number }) => ({ ...noErrors, number }));
    }
    if (hasAllDigits(text)) check('number', text);
    if (!findError.number(text)) dateInput.current?.focus();
  }
  function changeDate(text: string, rest: string) {
    onExpirationDateChange(text);
    if (rest && !cvv && !findError.exp(text)) onChangeCVV(rest);
    if (text.length === DATE_MASK.length) check('exp', text);
    // Who deletes the stroke, which comes back, is on the way to the digits before it.
    if (text !== expirationDate && !findError.exp(text)) codeInput.current?.focus();
  }
  function changeCode(text: string) {
    onChangeCVV(text);
    if (!findError.cvv(text)) check('cvv', text);
  }

  const getField = (part: Part, getMask: (text: string) => string) => ({
    ...(errors[part] && describeByHint(hintId, error, true)),
    mask: getMask,
    onFocus: () => {
      setFocused(part);
      if (part === 'number') moveLabel(1);
    },
    // The next part may have the focus already.
    onBlur: () => setFocused((current) => (current === part ? undefined : current)),
    onEndEditing: ({ nativeEvent: { text } }: { nativeEvent: { text: string } }) => {
      // What was pasted moves the focus on before the field has brought it into its pattern.
      check(part, applyMask(text, getMask(text)));
      if (!cardNumber) moveLabel(0);
    },
  });
  /** Out of reach until there is a card that they belong to. */
  const besideNumber = { tabIndex: isAccepted ? 0 : -1, 'aria-hidden': !isAccepted } as const;

  return {
    type,
    focused,
    /** The date and the code have come beside the number's last digits. */
    isSlid: isAccepted && focused !== 'number',
    error,
    hintId,
    progress,
    number: {
      ...getField('number', getNumberMask),
      value: cardNumber,
      onChangeText: changeNumber,
      // Whoever comes back to a whole number has another card, and has pressed in the midst of the last digits.
      selectTextOnFocus: isAccepted,
    },
    date: {
      ...getField('exp', () => DATE_MASK),
      ...besideNumber,
      ref: dateInput,
      value: expirationDate,
      onChangeText: changeDate,
    },
    code: {
      ...getField('cvv', () => CVV_MASK),
      ...besideNumber,
      ref: codeInput,
      value: cvv,
      onChangeText: changeCode,
    },
  };
}
