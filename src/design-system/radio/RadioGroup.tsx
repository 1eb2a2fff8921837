/*
 * Holds the chosen value of a group and shares it through a context with the radios inside. A
 * radio compares its own value with the shared one, and reports a press through `onChange`.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useControlledValue } from '../controlled-value/useControlledValue';
import type { ChoiceGroup } from '../form-control/useChoice';

const RadioGroupContext = createContext<ChoiceGroup<unknown> | undefined>(undefined);

/** Undefined outside a group. */
export const useRadioGroup = () => useContext(RadioGroupContext);

/**
 * The context holds `unknown`, so the compiler doesn't check that the radios' values have the type
 * `Value`.
 */
interface RadioGroupProps<Value> {
  /** The value of the checked radio. */
  value?: Value;
  defaultValue?: Value;
  onValueChange?: (value: Value) => void;
  disabled?: boolean;
  ariaLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function RadioGroup<Value>({
  disabled,
  ariaLabel,
  style,
  children,
  value: ownValue,
  defaultValue,
  onValueChange,
}: RadioGroupProps<Value>) {
  const [value, setValue] = useControlledValue<Value | undefined>(
    { value: ownValue, defaultValue, onValueChange: (next) => onValueChange?.(next as Value) },
    undefined,
  );

  const onChange: ChoiceGroup<unknown>['onChange'] = (change) => {
    // A press on the checked radio arrives as `checked: false` and is ignored, so a press can't
    // leave the group without a choice.
    if (change.checked) setValue(change.value as Value);
  };

  return (
    <RadioGroupContext value={{ value, disabled, onChange }}>
      <View role="radiogroup" aria-label={ariaLabel} style={style}>
        {children}
      </View>
    </RadioGroupContext>
  );
}
