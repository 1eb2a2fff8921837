/*
 * A text input for a number, which keeps the raw text apart from the value while the customer
 * types. The text is parsed and clamped when the input loses the focus, or when a parent asks for
 * it through the ref. A new value from outside replaces the text.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { cleanNumberString, getNumberWithinBoundaries, toDecimalText } from './numbers';

export interface NumberInputHandle {
  /** Returns the number typed so far, and resets the text to the current value. */
  takeTypedNumber: () => number;
}

interface NumberInputProps {
  value: number;
  /** Called when the input loses the focus, not while the customer types. */
  onValueChange: (value: number) => void;
  minValue?: number;
  maxValue?: number;
  disabled?: boolean;
  attributes?: TextInputProps;
  style?: StyleProp<TextStyle>;
  ref?: Ref<NumberInputHandle>;
}

export function NumberInput({
  value,
  onValueChange,
  minValue,
  maxValue,
  disabled = false,
  attributes = {},
  style,
  ref,
}: NumberInputProps) {
  const valueText = toDecimalText(value);
  const [text, setText] = useState(valueText);
  const [lastValueText, setLastValueText] = useState(valueText);
  // Setting the state during the render lets React start again before it shows the old text. It
  // compares the last value, not the typed text, or typing would be undone at once.
  if (lastValueText !== valueText) {
    setLastValueText(valueText);
    setText(valueText);
  }

  if (minValue !== undefined && maxValue !== undefined && maxValue < minValue) {
    console.warn('NumberField: maxValue cannot be less than minValue and vice versa');
  }

  // Text without a leading number, such as "" or "-", gives NaN, and clamping leaves NaN as it is.
  // "5-3" gives 5.
  const typed = parseFloat(text);
  const withinBoundaries = getNumberWithinBoundaries({ value: typed, min: minValue, max: maxValue });

  const commit = () => {
    if (text === '') setText(valueText);
    if (Number.isNaN(typed)) return;
    // With a maximum of 99 and a value of 99, typing 150 leaves the value unchanged, so the
    // comparison above wouldn't correct the text.
    if (withinBoundaries !== typed) setText(toDecimalText(withinBoundaries));
    onValueChange(withinBoundaries);
  };

  useImperativeHandle(ref, () => ({
    takeTypedNumber: () => {
      // The text must be reset even if the step ends at the old value: with the value 4, typing 3
      // and pressing plus gives 4 again, and "3" would stay.
      setText(valueText);
      // Text that wasn't edited returns the value itself, not clamped.
      return text === valueText || Number.isNaN(typed) ? value : withinBoundaries;
    },
  }));

  return (
    <TextInput
      {...toAria(attributes)}
      aria-label={attributes['aria-label'] ?? attributes.accessibilityLabel ?? 'Number input'}
      aria-disabled={attributes['aria-disabled'] ?? disabled}
      accessibilityValue={{ text, ...attributes.accessibilityValue }}
      keyboardType="numeric"
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      value={text}
      editable={!disabled}
      onChangeText={(next) => setText(cleanNumberString(next))}
      onBlur={(event) => {
        commit();
        attributes.onBlur?.(event);
      }}
      style={style}
    />
  );
}
