/*
 * A number input between a minus and a plus button, with a value that is either controlled or kept
 * here. A press and a typed number both end in `setValue`, which reports to `onValueChange`. A
 * press first takes the unfinished text from the input through its ref, then adds the step and
 * clamps the sum. An effect clamps the value again when the bounds change.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewProps, ViewStyle } from 'react-native';
import { PlatformPressable } from '../button/PlatformPressable';
import { useFormControl, useErrorAttributes } from '../form-control/useFormControl';
import { Icon } from '../icon/Icon';
import { StepperMinus, StepperPlus } from '../icons/icons';
import { createStyles, useStyles } from '../theme/styles';
import { View } from '../view/View';
import { NumberInput, type NumberInputHandle } from './NumberInput';
import { addDecimals, getNumberWithinBoundaries, toDecimalText } from './numbers';

type ButtonAttributes = ComponentProps<typeof PlatformPressable>['attributes'];

interface StepperProps {
  /**
   * When this is set, the parent owns the value and must pass the reported number back for it to
   * show.
   */
  value?: number;
  defaultValue?: number | null;
  onValueChange?: (value: number) => void;
  minValue?: number;
  maxValue?: number;
  step?: number;
  disabled?: boolean;
  hasError?: boolean;
  attributes?: ViewProps;
  style?: StyleProp<ViewStyle>;
  inputAttributes?: TextInputProps;
  inputStyle?: StyleProp<TextStyle>;
  decrementPressableAttributes?: ButtonAttributes;
  decrementPressableStyle?: StyleProp<ViewStyle>;
  incrementPressableAttributes?: ButtonAttributes;
  incrementPressableStyle?: StyleProp<ViewStyle>;
  /**
   * Called after `onValueChange` for a press on the button, not for a typed number.
   */
  onDecrement?: () => void;
  onIncrement?: () => void;
}

export function Stepper({
  value: ownValue,
  defaultValue,
  onValueChange,
  minValue = 0,
  maxValue = 99,
  step = 1,
  disabled: ownDisabled,
  hasError,
  attributes,
  style,
  inputAttributes = {},
  inputStyle,
  decrementPressableAttributes,
  decrementPressableStyle,
  incrementPressableAttributes,
  incrementPressableStyle,
  onDecrement,
  onIncrement,
}: StepperProps) {
  const styles = useStyles(sheet);
  const control = useFormControl();
  const clamp = (number: number) =>
    getNumberWithinBoundaries({ value: number, min: minValue, max: maxValue });

  // A given value or default is taken as it is, even outside the bounds. Without one, the start is
  // the number nearest to 0 that is allowed, so a `minValue` of 5 gives 5.
  const [internal, setInternal] = useState(() => ownValue ?? defaultValue ?? clamp(0));
  const value = ownValue ?? internal;
  const setValue = (next: number) => {
    // A controlled stepper just reports, so it keeps its number if the parent ignores the call.
    if (ownValue === undefined) setInternal(next);
    onValueChange?.(next);
  };

  // Starts with the current bounds, so the first run of the effect finds no change and reports
  // nothing.
  const bounds = useRef({ minValue, maxValue });
  // It has no dependency list, so it runs after every render and sees the latest value. The new
  // bounds are stored before `setValue`, so the render that follows finds no change and the effect
  // doesn't repeat. A change of `maxValue` from 99 to 10 turns 20 into 10 and reports it once.
  useEffect(() => {
    const previous = bounds.current;
    bounds.current = { minValue, maxValue };
    const hasChanged = previous.minValue !== minValue || previous.maxValue !== maxValue;
    // Both 0 means that the bounds weren't known yet.
    if (hasChanged && (previous.minValue !== 0 || previous.maxValue !== 0)) setValue(clamp(value));
  });

  // An explicit `disabled={false}` wins over a disabled form control, because `??` passes on just
  // null and undefined.
  const disabled = ownDisabled ?? control.disabled ?? false;
  // Written as a negation so that NaN, for which both comparisons are false, counts as outside
  // too.
  const isOutside = !(value >= minValue && value <= maxValue);
  const isWrong = isOutside || hasError || control.hasError;
  const errorAttributes = useErrorAttributes(isWrong);

  const input = useRef<NumberInputHandle>(null);
  // Returns the handler for one button. Minus passes a negative difference, so both directions
  // share the same steps.
  const press = (difference: number, onStep?: () => void) => () => {
    // On a phone, the input keeps the focus, so it hasn't reported the typed number yet.
    const current = input.current?.takeTypedNumber() ?? value;
    // With a step of 0.1, 0.2 becomes exactly 0.3, which plain addition would miss. With a maximum
    // of 0.35, the next press gives 0.35 instead of 0.4.
    setValue(clamp(addDecimals(current, difference)));
    onStep?.();
  };

  return (
    <View
      direction="row"
      align="center"
      justify="center"
      attributes={{ testID: 'qz-stepper', ...attributes }}
      style={style}
    >
      <StepperButton
        svg={StepperMinus}
        onPress={press(-step, onDecrement)}
        disabled={disabled || value <= minValue}
        style={decrementPressableStyle}
        attributes={{
          'aria-label': 'Decrement value',
          accessibilityHint: `Decreases the value by ${toDecimalText(step)}`,
          accessibilityValue: { text: toDecimalText(minValue) },
          ...decrementPressableAttributes,
        }}
      />
      <NumberInput
        ref={input}
        value={value}
        onValueChange={setValue}
        minValue={minValue}
        maxValue={maxValue}
        disabled={disabled}
        attributes={{
          ...errorAttributes,
          ...inputAttributes,
          'aria-live': 'polite',
          'aria-label':
            inputAttributes['aria-label'] ?? inputAttributes.accessibilityLabel ?? 'Stepper value',
          accessibilityHint: `Current value is ${toDecimalText(value)}`,
          role: 'spinbutton',
          accessibilityValue: {
            min: minValue,
            max: maxValue,
            now: value,
            ...inputAttributes.accessibilityValue,
          },
        }}
        style={[styles.input, disabled && styles['--disabled'], isWrong && styles['--has-error'], inputStyle]}
      />
      <StepperButton
        svg={StepperPlus}
        onPress={press(step, onIncrement)}
        disabled={disabled || value >= maxValue}
        style={incrementPressableStyle}
        attributes={{
          'aria-label': 'Increment value',
          accessibilityHint: `Increments the value by ${toDecimalText(step)}`,
          accessibilityValue: { text: toDecimalText(maxValue) },
          ...incrementPressableAttributes,
        }}
      />
    </View>
  );
}

interface StepperButtonProps extends ComponentProps<typeof PlatformPressable> {
  svg: ComponentProps<typeof Icon>['svg'];
}

/**
 * The caller's attributes come after `hitSlop` and its style after the disabled one, so both can
 * override what is set here.
 */
function StepperButton({ svg, style, disabled, attributes, ...pressable }: StepperButtonProps) {
  const styles = useStyles(sheet);
  return (
    <PlatformPressable
      {...pressable}
      disabled={disabled}
      attributes={{ hitSlop: 6, ...attributes }}
      style={[styles.button, disabled && styles['--button-disabled'], style]}
    >
      <Icon svg={svg} size={8} color={disabled ? '300' : '500'} />
    </PlatformPressable>
  );
}

/**
 * The names with dashes are states laid over the base style. The error state sets just the bottom
 * border colour, so it still shows on a disabled input.
 */
const sheet = createStyles((theme) => ({
  button: { borderRadius: theme['unit-4'] },
  '--button-disabled': { borderColor: theme['color-disabled'] },
  input: {
    width: theme['unit-14'],
    height: theme['unit-10'],
    marginHorizontal: theme['unit-4'],
    borderWidth: 1,
    borderBottomWidth: theme['unit-1'],
    borderStyle: 'solid',
    borderColor: theme['color-400'],
    borderRadius: theme['unit-1'],
    fontSize: theme['font-size-087'],
    color: theme['color-foreground'],
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  '--disabled': {
    color: theme['color-400'],
    backgroundColor: theme['color-disabled'],
    borderColor: theme['color-400'],
  },
  '--has-error': { borderBottomColor: theme['color-red-100'] },
}));
