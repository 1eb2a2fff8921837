/*
 * Draws a box with an optional checkmark inside a row that handles the label. `useChoice` settles
 * the state from the box's own props and its group, and the result goes two ways: to `ChoiceRow`
 * for behaviour, and to the styles and the icon here. The checkbox itself keeps no state.
 */
import { View } from 'react-native';
import { ChoiceRow, type ChoiceRowProps } from '../form-control/ChoiceRow';
import { type ChoiceProps, useChoice } from '../form-control/useChoice';
import { Icon } from '../icon/Icon';
import { Checkmark } from '../icons/icons';
import { createStyles, useStyles } from '../theme/styles';
import { CheckboxGroup, useCheckboxGroup } from './CheckboxGroup';

export function Checkbox({
  value,
  checked,
  defaultChecked,
  onToggle,
  disabled,
  ...row
}: ChoiceProps & ChoiceRowProps) {
  const styles = useStyles(sheet);
  const group = useCheckboxGroup();
  // The last argument is undefined outside a group, which differs from false, an unchecked box in
  // a group. Objects used as values must be the same instance as in the list, because `includes`
  // doesn't compare their contents.
  const choice = useChoice(
    { value, checked, defaultChecked, onToggle, disabled },
    group,
    group?.value?.includes(value),
  );

  return (
    <ChoiceRow {...row} {...choice} role="checkbox">
      <View
        style={[styles.box, choice.checked && styles['--checked'], choice.disabled && styles['--disabled']]}
      >
        {choice.checked && <Icon svg={Checkmark} size={5} color={choice.disabled ? 'on-disabled' : '50'} />}
      </View>
    </ChoiceRow>
  );
}

Checkbox.Group = CheckboxGroup;

/**
 * `--disabled` follows `--checked` in the style array, so a box that is both gets the disabled
 * colours and keeps its checkmark.
 */
const sheet = createStyles((theme) => ({
  box: {
    width: theme['unit-6'],
    height: theme['unit-6'],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: theme['color-400'],
    borderRadius: theme['unit-1'],
  },
  '--checked': { backgroundColor: theme['color-accent'], borderColor: theme['color-accent'] },
  '--disabled': { backgroundColor: theme['color-disabled'], borderColor: theme['color-300'] },
}));
