/*
 * Draws a text box with a floating label, an optional password button and a line of help or
 * messages below. The parent owns the text: an edit is formatted by `MaskedInput`, goes to
 * `onChangeText`, and comes back as `value`. The same edit is checked for its length, while
 * validation waits until editing ends. Focus raises the label, and the end of editing lowers it
 * again if the field is empty. A message takes the place of the help, and also decides the color
 * of the label and, if it is an error, of the border.
 */
import { type ReactNode, type RefObject, useId, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { openKeyboard } from '@/platform/keyboard';
import { colors } from '../colors/colors';
import { applyMask } from './applyMask';
import { describeByHint, FieldHint } from './FieldHint';
import { FloatingLabel } from './FloatingLabel';
import { MaskedInput } from './MaskedInput';
import { PasswordToggle } from './PasswordToggle';
import { useLabelProgress } from './useLabelProgress';
import { useMessage } from './useMessage';

/**
 * `onLayout` and `style` are left out of the input's props because they apply to the outer view,
 * which also contains the hint.
 */
interface FloatingLabelTextFieldProps extends Omit<TextInputProps, 'onLayout' | 'style'> {
  label?: string;
  /** "numeric" accepts only digits. "phoneNumber" only selects the keyboard. */
  type?: 'password' | 'numeric' | 'phoneNumber';
  /** A pattern with a 9 for each digit, such as "(999) 999-9999". */
  mask?: string;
  /** Shown while the text is as long as `maxLength` allows. */
  maxLengthMessage?: string;
  /** Called when editing ends. Returns the error message, if any. */
  validation?: (text: string) => string | undefined;
  /** Shown until the text changes. */
  errorMessage?: string;
  helperText?: string;
  /**
   * Adds the asterisk to the label and the word "required" to the name that screen readers get.
   */
  showRequiredMark?: boolean;
  /**
   * With this view, the input area loses its side padding and the label starts at 0 instead of 16,
   * so the view must bring its own spacing.
   */
  leftAccesoryView?: ReactNode;
  rightAccesoryView?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textInputContainerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  helperTextStyle?: StyleProp<TextStyle>;
  onLayout?: ViewProps['onLayout'];
  ref?: RefObject<TextInput | null>;
  /** The same as `ref`. */
  textInputRef?: RefObject<TextInput | null>;
}

/**
 * The length of the digit pattern for a numeric field without `maxLength`. A pattern needs a
 * definite length, so further digits don't enter the text.
 */
const MAX_DIGITS = 40;

/**
 * The order of the parameters matters: `accessibilityLabel` and `textInputRef` take their defaults
 * from `label` and `ref`, which must be read before them. Whatever remains in `others` goes to the
 * input, where it may replace the props of the hint, but not those written after it, such as
 * `mask` or `aria-label`.
 */
export function FloatingLabelTextField({
  label,
  value,
  onChangeText,
  type,
  mask,
  maxLength,
  maxLengthMessage,
  validation,
  errorMessage,
  helperText,
  showRequiredMark = false,
  accessibilityLabel = label,
  keyboardType,
  onFocus,
  onEndEditing,
  leftAccesoryView,
  rightAccesoryView,
  style,
  textInputContainerStyle,
  textInputStyle,
  labelTextStyle,
  helperTextStyle,
  testID = 'textBox',
  onLayout,
  ref,
  textInputRef = ref,
  ...others
}: FloatingLabelTextFieldProps) {
  const ownRef = useRef<TextInput>(null);
  // A press anywhere on the box opens the keyboard through this ref, so the field needs one of its
  // own when the parent passes none.
  const inputRef = textInputRef ?? ownRef;
  const [isFocused, setIsFocused] = useState(false);
  const [isPasswordVisible, setIsPasswordVisible] = useState(false);
  const { progress, moveLabel } = useLabelProgress(value);
  const hintId = useId();
  const { message, checkLength, validate } = useMessage({
    errorMessage,
    maxLength,
    maxLengthMessage,
    validation,
  });
  const isPassword = type === 'password';
  const messageColor = message.isError ? colors.stateRed : colors.gray6;
  // `||` rather than `??`, because an empty message must also give way to the help.
  const hint = message.text || helperText;
  // Numeric fields are limited to digits by a pattern of nines: a `maxLength` of 5 gives "99999".
  // The numeric keyboard alone isn't enough without a `maxLength`, so that such a field can still
  // take "1.5". An explicit `mask` goes before this pattern.
  const isNumber = type === 'numeric' || (keyboardType === 'numeric' && maxLength !== undefined);

  return (
    <View testID={testID} onLayout={onLayout} style={style}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => openKeyboard(inputRef.current)}
        style={[
          styles.box,
          isFocused && styles.focused,
          message.isError && styles.wrong,
          textInputContainerStyle,
        ]}
      >
        {leftAccesoryView}
        <View style={[styles.inputArea, !!leftAccesoryView && styles.besideAccessory]}>
          <MaskedInput
            {...describeByHint(hintId, hint, message.isError)}
            {...others}
            ref={inputRef}
            testID={`${testID}Input`}
            aria-label={`${accessibilityLabel ?? ''}${showRequiredMark ? ' required' : ''}`}
            mask={mask || (isNumber ? '9'.repeat(maxLength ?? MAX_DIGITS) : undefined)}
            value={mask && value ? applyMask(value, mask) : value}
            onChangeText={(text) => {
              onChangeText?.(text);
              // The text is already formatted here, so the punctuation of a mask counts: a full
              // "(999) 999-9999" has a length of 14, not 10.
              checkLength(text);
            }}
            maxLength={maxLength}
            keyboardType={type === 'numeric' || type === 'phoneNumber' ? 'numeric' : keyboardType}
            secureTextEntry={isPassword && !isPasswordVisible}
            onFocus={(event) => {
              onFocus?.(event);
              setIsFocused(true);
              moveLabel(1);
            }}
            onEndEditing={(event) => {
              onEndEditing?.(event);
              validate(event.nativeEvent.text);
              setIsFocused(false);
              // A lowered label lies where the text is, so it may go down only when there is no
              // text to cover.
              moveLabel(value === '' ? 0 : 1);
            }}
            style={[styles.input, isPassword && styles.besideToggle, textInputStyle]}
          />
          {!!label && (
            <FloatingLabel
              testID="label"
              label={label}
              showRequiredMark={showRequiredMark}
              progress={progress}
              top={21}
              left={leftAccesoryView ? 0 : 16}
              right={isPassword ? 52 : undefined}
              color={message.text ? messageColor : undefined}
              style={labelTextStyle}
            />
          )}
          {isPassword && (
            <PasswordToggle
              isVisible={isPasswordVisible}
              onPress={() => setIsPasswordVisible(!isPasswordVisible)}
            />
          )}
          {!!rightAccesoryView && <View style={styles.rightAccessory}>{rightAccesoryView}</View>}
        </View>
      </Pressable>
      <FieldHint
        id={hintId}
        isSilent={!message.text}
        style={[
          styles.hint,
          { color: messageColor },
          !!helperText && styles.besideHelper,
          !!message.text && styles.message,
          helperTextStyle,
        ]}
      >
        {hint}
      </FieldHint>
    </View>
  );
}

export default FloatingLabelTextField;

/**
 * The height of the box and the label's `top` of 21 belong together: 21 plus half of the label's
 * line of 14 is 28, half of 56. Change them together.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: 56,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray9,
  },
  focused: { borderColor: colors.black },
  wrong: { borderColor: colors.stateRed },
  inputArea: { flex: 1, height: '100%', justifyContent: 'center', paddingHorizontal: 16 },
  besideAccessory: { paddingHorizontal: 0 },
  input: {
    // As high as the box, so that a press beside the text doesn't blur the field first.
    height: '100%',
    // Android's default padding would cut off large text.
    padding: 0,
    fontSize: 14,
    color: colors.black,
    // Replaces the browser's focus ring, which has a white edge.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  besideToggle: { paddingRight: 48 },
  rightAccessory: { position: 'absolute', top: 14, right: 16 },
  hint: { marginLeft: 16, fontSize: 10, lineHeight: 16 },
  besideHelper: { paddingTop: 8, paddingBottom: 16 },
  message: { marginVertical: 4 },
});
