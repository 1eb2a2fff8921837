/*
 * Joins a platform text input with the wrapper that draws its frame and label. The value comes
 * from a hook that serves both controlled and uncontrolled use, the disabled and error flags from
 * the field's props or the form control around it, and the focus from local state. From these it
 * builds the input's props, and hands them to a render function inside the wrapper, which adds its
 * own style.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { useFieldFlags } from '../form-control/useFormControl';
import {
  controlStyles,
  getAltLabelStyle,
  type SizeAlias,
  toControlSize,
} from '../input-wrapper/controlStyles';
import { InputWrapper, type InputWrapperProps } from '../input-wrapper/InputWrapper';
import { useStyles } from '../theme/styles';
import { getKeyboardType, getTextContentType } from './keyboards';

type InputProps = TextInputProps & { ref?: Ref<TextInput> };

/**
 * The omitted wrapper props are worked out by the field itself, so a caller cannot set them; size
 * is declared again with its own type.
 */
export interface TextFieldProps extends Omit<
  InputWrapperProps,
  'children' | 'hasValue' | 'isFocused' | 'size'
> {
  value?: string;
  defaultValue?: string | null;
  onValueChange?: (text: string) => void;
  size?: SizeAlias;
  /** "password" hides the text; "url", "email", "tel" and "number" choose the keyboard. */
  type?: string;
  /** Chooses the keyboard, and takes precedence over `type`. */
  inputMode?: string;
  inputStyle?: StyleProp<TextStyle>;
  /** For the text input itself: test id, return key, focus and blur handlers, … */
  inputAttributes?: TextInputProps;
  /**
   * Replaces the platform input. It has to pass on the value, the change, focus and blur handlers
   * and the ref, or the field loses track of its state.
   */
  renderTextInput?: (props: InputProps) => ReactNode;
  ref?: Ref<TextInput>;
}

export function TextField({
  value: ownValue,
  defaultValue,
  onValueChange,
  size: sizeName,
  type,
  inputMode,
  disabled: ownDisabled,
  hasError: ownError,
  attributes,
  labelStyle,
  inputStyle,
  inputAttributes = {},
  renderTextInput = (props) => <TextInput {...props} />,
  ref,
  ...wrapperProps
}: TextFieldProps) {
  const styles = useStyles(controlStyles);
  const { disabled, hasError, errorAttributes } = useFieldFlags({
    disabled: ownDisabled,
    hasError: ownError,
  });
  const [isFocused, setIsFocused] = useState(false);
  const [value, handleChange] = useControlledValue({ defaultValue, value: ownValue, onValueChange }, '');

  // Read without being taken out of the rest, so that the wrapper still receives them.
  const { label, required, variant } = wrapperProps;
  const size = toControlSize(sizeName);
  // A lone space counts as a value, and so affects the label in the alt variant.
  const hasValue = value !== '';
  const isSecret = type === 'password';
  const spoken = inputAttributes.accessibilityValue;

  // Order decides who wins. The caller's attributes replace the error attributes, and the keys
  // below replace the caller's, with the caller's entry as the first choice or the fallback where
  // a line says so. An onChangeText among the attributes is therefore dropped; onValueChange is
  // the way to listen.
  const inputProps = {
    ...errorAttributes,
    ...toAria(inputAttributes),
    ref,
    'aria-label': inputAttributes['aria-label'] ?? inputAttributes.accessibilityLabel ?? label,
    'aria-disabled': disabled ?? inputAttributes['aria-disabled'],
    // Phones ignore this one.
    'aria-required': required,
    // A phone reads this instead of the text. A password must not be read aloud.
    accessibilityValue: { ...spoken, text: spoken?.text ?? (isSecret ? undefined : value) },
    textContentType: inputAttributes.textContentType ?? getTextContentType(type),
    keyboardType: inputAttributes.keyboardType ?? getKeyboardType(type, inputMode),
    secureTextEntry: isSecret,
    value,
    editable: !disabled,
    onChangeText: handleChange,
    // This handler replaces the one spread in from the attributes, so it has to call that one
    // itself. The same goes for blur.
    onFocus: (event) => {
      setIsFocused(true);
      inputAttributes.onFocus?.(event);
    },
    onBlur: (event) => {
      setIsFocused(false);
      inputAttributes.onBlur?.(event);
    },
  } satisfies InputProps & Record<'aria-required', boolean | undefined>;

  // The label style reacts to focus or a value, whichever comes first. For the input, later styles
  // win: the size, the large alt style, the wrapper's style, and the caller's last.
  return (
    <InputWrapper
      {...wrapperProps}
      size={size}
      disabled={disabled}
      hasError={hasError}
      isFocused={isFocused}
      hasValue={hasValue}
      attributes={{ testID: 'qz-textfield', ...attributes }}
      labelStyle={[labelStyle, getAltLabelStyle(variant, size, isFocused || hasValue)]}
    >
      {({ style }) =>
        renderTextInput({
          ...inputProps,
          style: [
            styles.input,
            size && styles[`--size-${size}`],
            variant === 'alt' && size === 'large' && styles['--large-alt'],
            style,
            inputStyle,
          ],
        })
      }
    </InputWrapper>
  );
}
TextField.displayName = 'TextField';
