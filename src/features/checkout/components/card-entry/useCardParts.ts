import { type Dispatch, type SetStateAction, useId, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { applyMask, DATE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { describeByHint } from '@/components/kv-mobile-components/text-field/FieldHint';
import { useLabelProgress } from '@/components/kv-mobile-components/text-field/useLabelProgress';
import { cardNumberLengthsByProvider } from '@/features/checkout/state/cards';
import { useKeyboardGone } from '@/platform/keyboard/useKeyboardGone';
import { useSettled } from '@/platform/press';
import {
  type CardInputErrors,
  getCardType,
  getNumberError,
  getNumberMask,
  validateCVV,
  validateExpirationDate,
} from './cardInput';
import { useMoveOn } from './useMoveOn';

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

type Part = 'number' | 'exp' | 'cvv';
type Ending = { nativeEvent: { text: string } };

/** What the three parts of a card check, and how they hand the focus on. */
export function useCardParts({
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
  const hintId = useId();
  const { progress, moveLabel } = useLabelProgress(cardNumber);
  const { moveOn, onKeyPress } = useMoveOn();
  useKeyboardGone(() => focused && Keyboard.dismiss());

  const type = getCardType(cardNumber);
  const isAccepted = getNumberError(cardNumber, availableCards) === '';
  const error = useSettled(focused ? errors[focused] : errors.number || errors.exp || errors.cvv);

  const setError = (part: Part, message: string) =>
    setErrors((others) => (others[part] === message ? others : { ...others, [part]: message }));

  const checkNumber = (text: string) => setError('number', getNumberError(text, availableCards));
  const changeNumber = (text: string) => {
    onChangeCreditCardText(text);
    if (isAccepted && text !== cardNumber) {
      // Another card has another date and code.
      onExpirationDateChange('');
      onChangeCVV('');
      setErrors((others) => ({ ...others, exp: '', cvv: '' }));
    }
    const newType = getCardType(text);
    const isWhole = text.replace(/\s/g, '').length === cardNumberLengthsByProvider[newType ?? 'VISA'];
    if (!isWhole || text === cardNumber) return;
    checkNumber(text);
    if (getNumberError(text, availableCards) === '') moveOn(dateInput);
  };

  const checkDate = (text: string) =>
    setError('exp', validateExpirationDate(text) ? '' : 'Invalid Expiration Date');
  const changeDate = (text: string) => {
    onExpirationDateChange(text);
    if (text.length === 5) checkDate(text);
    // Who deletes the stroke, which comes back, is on the way to the digits before it.
    if (text !== expirationDate && validateExpirationDate(text)) moveOn(codeInput);
  };

  const checkCode = (text: string) => setError('cvv', validateCVV(text, type) ? '' : 'CVV is invalid');
  const changeCode = (text: string) => {
    onChangeCVV(text);
    if (validateCVV(text, type)) checkCode(text);
  };

  // The next part may have the focus already.
  const leave = (part: Part) => setFocused((current) => (current === part ? undefined : current));
  const follow = (part: Part) => ({ onKeyPress, onFocus: () => setFocused(part), onBlur: () => leave(part) });
  const hint = describeByHint(hintId, error, true);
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
      ...(errors.number && hint),
      mask: getNumberMask,
      value: cardNumber,
      // Whoever comes back to a whole number has another card, and has pressed in the midst of the last digits.
      selectTextOnFocus: isAccepted,
      onChangeText: changeNumber,
      onFocus: () => {
        setFocused('number');
        moveLabel(1);
      },
      onBlur: () => leave('number'),
      // What was pasted moves the focus on before the field has brought it into its pattern.
      onEndEditing: ({ nativeEvent: { text } }: Ending) => {
        checkNumber(applyMask(text, getNumberMask(text)));
        if (!text) moveLabel(0);
      },
    },
    date: {
      ...follow('exp'),
      ...besideNumber,
      ...(errors.exp && hint),
      ref: dateInput,
      mask: DATE_MASK,
      value: expirationDate,
      onChangeText: changeDate,
      onEndEditing: ({ nativeEvent }: Ending) => checkDate(applyMask(nativeEvent.text, DATE_MASK)),
    },
    code: {
      ...follow('cvv'),
      ...besideNumber,
      ...(errors.cvv && hint),
      ref: codeInput,
      mask: '9999',
      value: cvv,
      onChangeText: changeCode,
      onEndEditing: ({ nativeEvent }: Ending) => checkCode(nativeEvent.text),
    },
  };
}
