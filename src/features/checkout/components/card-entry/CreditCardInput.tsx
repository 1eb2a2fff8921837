/*
 * Draws card number, date and CVV as one bordered field with a shared label and a shared error
 * line. `useCardFields` supplies the values, handlers and focus, and this code adds the layout and
 * the motion. Once the number is accepted and has lost the focus, it slides to the left until only
 * its last group is visible, and date and CVV fade in over the free space. Returning to the number
 * reverses this.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { FieldHint } from '@/components/kv-mobile-components/text-field/FieldHint';
import { FloatingLabel } from '@/components/kv-mobile-components/text-field/FloatingLabel';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { CreditCardIcon } from './CreditCardIcon';
import { type CreditCardInputProps, useCardFields } from './useCardFields';

const SLIDE_MS = 1200;
const labels = { number: 'Card Number', exp: 'Exp. MM/YY', cvv: 'CVV' };

/** At 0, only the number is shown. At 1, date and CVV are shown beside its last digits. */
function useSlide(showsDetails: boolean) {
  // Starts at the final position, so a number that was entered before is shown with its details at
  // once instead of sliding on mount. The function creates the value only on the first render, and
  // later renders keep animating the same one.
  const [slide] = useState(() => new Animated.Value(showsDetails ? 1 : 0));
  useEffect(() => {
    // Starting a new animation on the same value stops the running one and goes on from the
    // current position, so a quick change of focus doesn't make the number jump.
    Animated.timing(slide, {
      toValue: showsDetails ? 1 : 0,
      duration: isMotionReduced() ? 0 : SLIDE_MS,
      easing: Easing.out(Easing.exp),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [slide, showsDetails]);
  return slide;
}

/** The card data in one field: first the number, then date and CVV beside its last digits. */
export function CreditCardInput(props: CreditCardInputProps) {
  // `number`, `date` and `cvv` are complete sets of props that are spread into the inputs.
  // `focused` is undefined while none of the three has the focus, and the label then falls back to
  // "Card Number".
  const { type, focused, showsDetails, error, hintId, progress, number, date, cvv } = useCardFields(props);
  // Zero until the hidden text has been measured, so the number stays in place until then.
  const [hiddenWidth, setHiddenWidth] = useState(0);
  const slide = useSlide(showsDetails);
  const isAmex = type === 'AMERICANEXPRESS';

  // For "4111 1111 1111 1111" the hidden text is the first 14 characters, "4111 1111 1111", and
  // moving by its width leaves the last "1111". For "3711 111111 11114" it is the first 11, which
  // leaves "11114". The hidden text needs the same font size and scale limit as the input, or the
  // number would stop at the wrong digit. Both parts stay mounted while hidden, so the date field
  // can take the focus as soon as the number is valid.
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
            {/* Measures the width of all groups of digits except the last one. */}
            <Text
              aria-hidden
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              onLayout={({ nativeEvent }) => setHiddenWidth(nativeEvent.layout.width)}
              style={[styles.digits, styles.measure]}
            >
              {props.cardNumber.slice(0, isAmex ? 11 : 14)}
            </Text>
            <MaskedInput
              {...number}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              testID="cc-number"
              aria-label={labels.number}
              keyboardType="number-pad"
              autoComplete="cc-number"
              style={[styles.input, styles.digits]}
            />
          </Animated.View>
          <Animated.View
            style={[styles.details, { opacity: slide, pointerEvents: showsDetails ? 'auto' : 'none' }]}
          >
            <MaskedInput
              {...date}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              testID="cc-exp"
              aria-label="Expiration Date format Month 2 digits Year 2 digits"
              placeholder="MM/YY"
              placeholderTextColor={colors.gray5}
              keyboardType="number-pad"
              returnKeyType="done"
              autoComplete="cc-exp"
              style={[styles.input, styles.digits, styles.date]}
            />
            <MaskedInput
              {...cvv}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              testID="cc-csc"
              aria-label="Security Code"
              placeholder="CVV"
              placeholderTextColor={colors.gray5}
              keyboardType="number-pad"
              returnKeyType="done"
              autoComplete="cc-csc"
              style={[styles.input, styles.digits, styles.cvv]}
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

/**
 * `clip` cuts off the digits that slide out to the left, and the white background of `details`
 * covers the number behind it. `measure` is taken out of the layout so that it doesn't push the
 * input aside. `wrong` follows `focused` in the style array of the box, so an error colours the
 * border even while the customer types.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', height: 56, borderWidth: 1, borderRadius: 4, borderColor: colors.gray9 },
  focused: { borderColor: colors.black },
  wrong: { borderColor: colors.stateRed },
  icon: { alignSelf: 'center', marginLeft: 16, marginRight: -8 },
  clip: { flex: 1, marginLeft: 16, overflow: 'hidden' },
  number: { flex: 1 },
  digits: { fontSize: 14, color: colors.black },
  measure: { position: 'absolute', opacity: 0 },
  input: {
    height: '100%',
    padding: 0,
    // The border shows the focus. The browser's own focus ring always has a white edge.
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
    borderRadius: 3,
  },
  date: { flex: 1, minWidth: 0 },
  // The field reaches to the border, so that its last digit is easy to tap.
  cvv: { width: 60, paddingRight: 16, textAlign: 'right' },
  hint: { marginLeft: 16, marginVertical: 4, fontSize: 10, lineHeight: 16, color: colors.stateRed },
});
