import { type Dispatch, type SetStateAction, useEffect, useId, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, type TextInput, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { applyMask } from '@/components/kv-mobile-components/text-field/applyMask';
import { describeByHint, FieldHint } from '@/components/kv-mobile-components/text-field/FieldHint';
import { FloatingLabel } from '@/components/kv-mobile-components/text-field/FloatingLabel';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { useLabelProgress } from '@/components/kv-mobile-components/text-field/useLabelProgress';
import { MOST_GROWTH } from '@/components/kv-mobile-components/typography';
import { cardNumberLengthsByProvider } from '@/features/checkout/state/cards';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { useSettled } from '@/platform/press';
import {
  type CardInputErrors,
  getCardType,
  getNumberError,
  getNumberMask,
  validateCVV,
  validateExpirationDate,
} from './cardInput';
import { CreditCardIcon } from './CreditCardIcon';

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

const SLIDE_MS = 1200;
const DATE_MASK = '99/99';
const labels = { number: 'Card Number', exp: 'Exp. MM/YY', cvv: 'CVV' };
type Part = keyof typeof labels;

/** From 0, there is only the number, to 1, its last digits have made room for the date and the code. */
function useSlide(isSlid: boolean) {
  const [slide] = useState(() => new Animated.Value(isSlid ? 1 : 0));
  useEffect(() => {
    Animated.timing(slide, {
      toValue: isSlid ? 1 : 0,
      duration: isMotionReduced() ? 0 : SLIDE_MS,
      easing: Easing.out(Easing.exp),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [slide, isSlid]);
  return slide;
}

/** A whole card in one field: number first, then the date and the code beside its last digits. */
export function CreditCardInput({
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
  const [hiddenWidth, setHiddenWidth] = useState(0);
  const dateInput = useRef<TextInput>(null);
  const codeInput = useRef<TextInput>(null);
  const hintId = useId();
  const { progress, moveLabel } = useLabelProgress(cardNumber);

  const type = getCardType(cardNumber);
  const isAmex = type === 'AMERICANEXPRESS';
  const isAccepted = getNumberError(cardNumber, availableCards) === '';
  const isSlid = isAccepted && focused !== 'number';
  const slide = useSlide(isSlid);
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
    if (!isWhole) return;
    checkNumber(text);
    if (getNumberError(text, availableCards) === '') dateInput.current?.focus();
  };

  const checkDate = (text: string) =>
    setError('exp', validateExpirationDate(text) ? '' : 'Invalid Expiration Date');
  const changeDate = (text: string) => {
    onExpirationDateChange(text);
    if (text.length === 5) checkDate(text);
    if (validateExpirationDate(text)) codeInput.current?.focus();
  };

  const checkCode = (text: string) => setError('cvv', validateCVV(text, type) ? '' : 'CVV is invalid');
  const changeCode = (text: string) => {
    onChangeCVV(text);
    if (validateCVV(text, type)) checkCode(text);
  };

  // The next part may have the focus already.
  const leave = (part: Part) => setFocused((current) => (current === part ? undefined : current));
  const follow = (part: Part) => ({ onFocus: () => setFocused(part), onBlur: () => leave(part) });
  const hint = describeByHint(hintId, error, true);
  /** Out of reach until there is a card that they belong to. */
  const besideNumber = { tabIndex: isAccepted ? 0 : -1, 'aria-hidden': !isAccepted } as const;

  return (
    <View>
      <View style={[styles.box, !!focused && styles.focused, !!error && styles.wrong]}>
        {type && (
          <CreditCardIcon
            type={focused === 'cvv' ? (isAmex ? 'CVVHINTAMEX' : 'CVVHINT') : type}
            style={styles.icon}
          />
        )}
        <View style={styles.clip}>
          <Animated.View
            style={[styles.number, { transform: [{ translateX: Animated.multiply(slide, -hiddenWidth) }] }]}
          >
            {/* As wide as all groups of digits but the last. */}
            <Text
              aria-hidden
              maxFontSizeMultiplier={MOST_GROWTH}
              onLayout={({ nativeEvent }) => setHiddenWidth(nativeEvent.layout.width)}
              style={[styles.digits, styles.measure]}
            >
              {cardNumber.slice(0, isAmex ? 11 : 14)}
            </Text>
            <MaskedInput
              maxFontSizeMultiplier={MOST_GROWTH}
              {...(errors.number && hint)}
              testID="cc-number"
              aria-label={labels.number}
              mask={getNumberMask}
              value={cardNumber}
              onChangeText={changeNumber}
              onFocus={() => {
                setFocused('number');
                moveLabel(1);
              }}
              onBlur={() => leave('number')}
              // What was pasted moves the focus on before the field has brought it into its pattern.
              onEndEditing={({ nativeEvent: { text } }) => {
                checkNumber(applyMask(text, getNumberMask(text)));
                if (!text) moveLabel(0);
              }}
              keyboardType="number-pad"
              autoComplete="cc-number"
              style={[styles.input, styles.digits]}
            />
          </Animated.View>
          <Animated.View
            style={[styles.details, { opacity: slide, pointerEvents: isSlid ? 'auto' : 'none' }]}
          >
            <MaskedInput
              maxFontSizeMultiplier={MOST_GROWTH}
              {...follow('exp')}
              {...besideNumber}
              {...(errors.exp && hint)}
              ref={dateInput}
              testID="cc-exp"
              aria-label="Expiration Date format Month 2 digits Year 2 digits"
              placeholder="MM/YY"
              placeholderTextColor={colors.gray5}
              mask={DATE_MASK}
              value={expirationDate}
              onChangeText={changeDate}
              onEndEditing={({ nativeEvent }) => checkDate(applyMask(nativeEvent.text, DATE_MASK))}
              keyboardType="number-pad"
              returnKeyType="done"
              autoComplete="cc-exp"
              style={[styles.input, styles.digits, styles.date]}
            />
            <MaskedInput
              maxFontSizeMultiplier={MOST_GROWTH}
              {...follow('cvv')}
              {...besideNumber}
              {...(errors.cvv && hint)}
              ref={codeInput}
              testID="cc-csc"
              aria-label="Security Code"
              placeholder="CVV"
              placeholderTextColor={colors.gray5}
              mask="9999"
              value={cvv}
              onChangeText={changeCode}
              onEndEditing={({ nativeEvent }) => checkCode(nativeEvent.text)}
              keyboardType="number-pad"
              returnKeyType="done"
              autoComplete="cc-csc"
              style={[styles.input, styles.digits, styles.code]}
            />
          </Animated.View>
        </View>
        <FloatingLabel
          testID="label"
          label={labels[focused ?? 'number']}
          showRequiredMark
          progress={progress}
          top={21}
          left={16}
          color={error ? colors.stateRed : undefined}
        />
      </View>
      <FieldHint id={hintId} style={styles.hint}>
        {error}
      </FieldHint>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', height: 56, borderWidth: 1, borderRadius: 4, borderColor: colors.gray9 },
  focused: { borderColor: colors.black },
  wrong: { borderColor: colors.stateRed },
  icon: { alignSelf: 'center', marginLeft: 16, marginRight: -8 },
  clip: { flex: 1, marginHorizontal: 16, overflow: 'hidden' },
  number: { flex: 1 },
  digits: { fontSize: 14, color: colors.black },
  measure: { position: 'absolute', opacity: 0 },
  input: {
    height: '100%',
    padding: 0,
    // The border shows the focus. A browser's own ring has a white edge, whatever its colour.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  details: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: '60%',
    flexDirection: 'row',
    backgroundColor: colors.white,
  },
  date: { flex: 1, minWidth: 0 },
  code: { width: 44, textAlign: 'right' },
  hint: { marginLeft: 16, marginVertical: 4, fontSize: 10, lineHeight: 16, color: colors.stateRed },
});
