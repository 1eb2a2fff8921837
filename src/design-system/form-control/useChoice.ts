import { useControlledValue } from '../controlled-value/useControlledValue';
import { useFormControl } from './useFormControl';

/** The state that a group shares with its checkboxes or radio buttons. */
export interface ChoiceGroup<Value> {
  value?: Value;
  disabled?: boolean;
  onChange: (change: { value: unknown; checked: boolean }) => void;
}

export interface ChoiceProps {
  /** The value of this choice in its group. */
  value?: unknown;
  checked?: boolean;
  defaultChecked?: boolean;
  onToggle?: (checked: boolean) => void;
  disabled?: boolean | null;
}

/** The state of one checkbox or radio button. In a group, `chosen` says whether it is checked. */
export function useChoice(props: ChoiceProps, group?: ChoiceGroup<unknown>, chosen?: boolean) {
  const formControl = useFormControl();
  const disabled = props.disabled ?? group?.disabled ?? formControl.disabled ?? false;

  const [checked, setChecked] = useControlledValue(
    {
      value: group ? chosen : props.checked,
      defaultValue: props.defaultChecked,
      onValueChange: props.onToggle,
    },
    false,
  );

  const onPress = () => {
    setChecked(!checked);
    group?.onChange({ value: props.value, checked: !checked });
  };

  return { checked, disabled, onPress };
}
