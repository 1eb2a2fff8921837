/*
 * Keeps one list of checked values for the boxes inside and shares it through a context, together
 * with `disabled` and a change handler. A box reports its change, the handler builds a new list,
 * and the boxes read their state back from that.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useControlledValue } from '../controlled-value/useControlledValue';
import type { ChoiceGroup } from '../form-control/useChoice';

/**
 * A context can't be generic, so the values are unknown here and are cast back in `onChange`.
 */
const CheckboxGroupContext = createContext<ChoiceGroup<readonly unknown[]> | undefined>(undefined);

/** Undefined outside a group. */
export const useCheckboxGroup = () => useContext(CheckboxGroupContext);

interface CheckboxGroupProps<Value> {
  /** The values of the checked boxes. */
  value?: readonly Value[];
  defaultValue?: readonly Value[];
  onValueChange?: (value: readonly Value[]) => void;
  /**
   * False also overrides a disabled form control; undefined leaves the decision to it.
   */
  disabled?: boolean;
  ariaLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function CheckboxGroup<Value>({
  disabled,
  ariaLabel,
  style,
  children,
  ...control
}: CheckboxGroupProps<Value>) {
  const [value, setValue] = useControlledValue<readonly Value[]>(control, []);

  // The value is taken out first in either case, so it can't occur twice. Checking "Brembo" turns
  // `['Bosch']` into `['Bosch', 'Brembo']`; unchecking "Bosch" then leaves `['Brembo']`. The list
  // follows the order of checking, not that of the boxes.
  const onChange: ChoiceGroup<unknown>['onChange'] = (change) => {
    const otherValues = value.filter((member) => member !== change.value);
    setValue(change.checked ? [...otherValues, change.value as Value] : otherValues);
  };

  return (
    <CheckboxGroupContext value={{ value, disabled, onChange }}>
      <View role="group" aria-label={ariaLabel} style={style}>
        {children}
      </View>
    </CheckboxGroupContext>
  );
}
