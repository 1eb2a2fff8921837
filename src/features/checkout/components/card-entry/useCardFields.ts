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
  /** The accepted card types, such as "VISA". */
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

type CardField = keyof CardInputErrors;

/** Validates the three fields of a card, and moves the focus to the next one. */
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
  const [focused, setFocused] = useState<CardField>();
  const dateInput = useRef<TextInput>(null);
  const cvvInput = useRef<TextInput>(null);
  const { progress, moveLabel } = useLabelProgress(cardNumber);
  const hintId = useId();
  const error = useValueAfterPress(focused ? errors[focused] : errors.number || errors.exp || errors.cvv);

  const type = getCardType(cardNumber);
  const getError = createValidators(availableCards, type);
  const validate = (field: CardField, text: string) =>
    setErrors((others) => ({ ...others, [field]: getError[field](text) }));
  const isAccepted = !getError.number(cardNumber);

  // On a slow phone, the customer may type on before the next field has the focus. `extraDigits` has these digits.
  function changeNumber(text: string, extraDigits: string) {
    onChangeCreditCardText(text);
    if (extraDigits && !expirationDate && !getError.number(text))
      onExpirationDateChange(applyMask(extraDigits, DATE_MASK));
    if (text === cardNumber) return;
    if (isAccepted) {
      // Another card has another date and CVV.
      onExpirationDateChange('');
      onChangeCVV('');
      setErrors(({ number }) => ({ ...noErrors, number }));
    }
    if (hasAllDigits(text)) validate('number', text);
    if (!getError.number(text)) dateInput.current?.focus();
  }
  function changeDate(text: string, extraDigits: string) {
    onExpirationDateChange(text);
    if (extraDigits && !cvv && !getError.exp(text)) onChangeCVV(extraDigits);
    if (text.length === DATE_MASK.length) validate('exp', text);
    // If the customer deletes the slash, the mask puts it back. The focus must stay, so that they can delete the digits
    // before it.
    if (text !== expirationDate && !getError.exp(text)) cvvInput.current?.focus();
  }
  function changeCvv(text: string) {
    onChangeCVV(text);
    if (!getError.cvv(text)) validate('cvv', text);
  }

  const getField = (field: CardField, getMask: (text: string) => string) => ({
    ...(errors[field] && describeByHint(hintId, error, true)),
    mask: getMask,
    onFocus: () => {
      setFocused(field);
      if (field === 'number') moveLabel(1);
    },
    // The next field may already have the focus.
    onBlur: () => setFocused((current) => (current === field ? undefined : current)),
    onEndEditing: ({ nativeEvent: { text } }: { nativeEvent: { text: string } }) => {
      // A pasted text moves the focus before the mask is applied to it.
      validate(field, applyMask(text, getMask(text)));
      if (!cardNumber) moveLabel(0);
    },
  });
  /** Date and CVV can't be reached until the number is valid. */
  const detailFieldProps = { tabIndex: isAccepted ? 0 : -1, 'aria-hidden': !isAccepted } as const;

  return {
    type,
    focused,
    /** Date and CVV are shown beside the last digits of the number. */
    showsDetails: isAccepted && focused !== 'number',
    error,
    hintId,
    progress,
    number: {
      ...getField('number', getNumberMask),
      value: cardNumber,
      onChangeText: changeNumber,
      // A customer who returns to a valid number wants to enter another card.
      selectTextOnFocus: isAccepted,
    },
    date: {
      ...getField('exp', () => DATE_MASK),
      ...detailFieldProps,
      ref: dateInput,
      value: expirationDate,
      onChangeText: changeDate,
    },
    cvv: {
      ...getField('cvv', () => CVV_MASK),
      ...detailFieldProps,
      ref: cvvInput,
      value: cvv,
      onChangeText: changeCvv,
    },
  };
}
