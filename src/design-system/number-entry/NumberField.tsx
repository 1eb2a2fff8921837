/*
 * Puts a `NumberInput` into the wrapper that the design system uses for its inputs, and links
 * their states. The value goes down to the input, and a typed number comes back when the input
 * loses the focus. No bounds are passed on, so any number that can be parsed is reported as typed.
 */
import { useState } from 'react';
import { Keyboard, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { useFieldFlags } from '../form-control/useFormControl';
import { controlStyles } from '../input-wrapper/controlStyles';
import { InputWrapper, type InputWrapperProps } from '../input-wrapper/InputWrapper';
import { useStyles } from '../theme/styles';
import { NumberInput } from './NumberInput';

interface NumberFieldProps extends Omit<
  InputWrapperProps,
  'children' | 'endElement' | 'hasValue' | 'isFocused' | 'startElement'
> {
  value?: number;
  defaultValue?: number | null;
  onValueChange?: (value: number) => void;
  inputStyle?: StyleProp<TextStyle>;
  inputAttributes?: TextInputProps;
}

export function NumberField({
  value: ownValue,
  defaultValue,
  onValueChange,
  size = 'large',
  disabled: ownDisabled,
  hasError: ownError,
  inputStyle,
  inputAttributes = {},
  ...wrapperProps
}: NumberFieldProps) {
  const styles = useStyles(controlStyles);
  const { disabled, hasError, errorAttributes } = useFieldFlags({
    disabled: ownDisabled,
    hasError: ownError,
  });
  const [isFocused, setIsFocused] = useState(false);
  // The 0 is the starting value when neither `value` nor `defaultValue` is given.
  const [value, handleChange] = useControlledValue({ defaultValue, value: ownValue, onValueChange }, 0);

  // Phones ignore `aria-required`.
  const ariaProps = { ...errorAttributes, 'aria-required': wrapperProps.required };

  return (
    <InputWrapper
      {...wrapperProps}
      size={size}
      disabled={disabled}
      hasError={hasError}
      isFocused={isFocused}
      hasValue={typeof value === 'number'}
    >
      {({ style }) => (
        <NumberInput
          value={value}
          onValueChange={handleChange}
          disabled={disabled}
          attributes={{
            ...ariaProps,
            ...inputAttributes,
            'aria-label':
              inputAttributes['aria-label'] ?? inputAttributes.accessibilityLabel ?? wrapperProps.label,
            // These handlers replace the ones from `inputAttributes`, so they must call them, or
            // the caller's would be lost.
            onFocus: (event) => {
              setIsFocused(true);
              inputAttributes.onFocus?.(event);
            },
            // `NumberInput` commits the typed number before it calls this, so the caller's
            // `onBlur` runs after `onValueChange`.
            onBlur: (event) => {
              Keyboard.dismiss();
              setIsFocused(false);
              inputAttributes.onBlur?.(event);
            },
          }}
          style={[styles.input, styles[`--size-${size}`], style, inputStyle]}
        />
      )}
    </InputWrapper>
  );
}
