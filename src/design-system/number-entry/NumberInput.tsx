import { useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { cleanNumberString } from './cleanNumberString';
import { toDecimalText } from './decimals';
import { getNumberWithinBoundaries } from './getNumberWithinBoundaries';

interface NumberInputProps {
  value: number;
  /** Told the number when the input loses focus, not while it is typed. */
  onValueChange: (value: number) => void;
  minValue?: number;
  maxValue?: number;
  disabled?: boolean;
  attributes?: TextInputProps;
  style?: StyleProp<TextStyle>;
}

export function NumberInput({
  value,
  onValueChange,
  minValue,
  maxValue,
  disabled = false,
  attributes = {},
  style,
}: NumberInputProps) {
  const valueText = toDecimalText(value);
  const [text, setText] = useState(valueText);
  const [lastValueText, setLastValueText] = useState(valueText);
  if (lastValueText !== valueText) {
    setLastValueText(valueText);
    setText(valueText);
  }

  if (minValue !== undefined && maxValue !== undefined && maxValue < minValue) {
    console.warn('NumberField: maxValue cannot be less than minValue and vice versa');
  }

  const commit = () => {
    if (text === '') setText(valueText);
    const typed = parseFloat(text);
    if (Number.isNaN(typed)) return;
    const committed = getNumberWithinBoundaries({ value: typed, min: minValue, max: maxValue });
    if (committed !== typed) setText(toDecimalText(committed));
    onValueChange(committed);
  };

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
      onChangeText={(typed) => setText(cleanNumberString(typed))}
      onBlur={(event) => {
        commit();
        attributes.onBlur?.(event);
      }}
      style={style}
    />
  );
}
