import { View } from 'react-native';
import { ChoiceRow, type ChoiceRowProps } from '../form-control/ChoiceRow';
import { type ChoiceProps, useChoice } from '../form-control/useChoice';
import { createStyles, useStyles } from '../theme/styles';
import { RadioGroup, useRadioGroup } from './RadioGroup';

/** A press on a checked radio button reports false. Callers that manage a group themselves should ignore this. */
export function Radio({
  value,
  checked,
  defaultChecked,
  onToggle,
  disabled,
  ...row
}: ChoiceProps & ChoiceRowProps) {
  const styles = useStyles(sheet);
  const group = useRadioGroup();
  const choice = useChoice(
    { value, checked, defaultChecked, onToggle, disabled },
    group,
    group?.value === value,
  );

  return (
    <ChoiceRow {...row} {...choice} role="radio">
      <View style={[styles.ring, choice.disabled && styles['--disabled']]}>
        {choice.checked && <View style={[styles.dot, choice.disabled && styles['--dot-disabled']]} />}
      </View>
    </ChoiceRow>
  );
}

Radio.Group = RadioGroup;

const sheet = createStyles((theme) => ({
  ring: {
    width: theme['unit-6'],
    height: theme['unit-6'],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: theme['color-700'],
    borderRadius: theme['unit-3'],
  },
  '--disabled': { backgroundColor: theme['color-disabled'], borderColor: theme['color-300'] },
  // Drawn as a border, because browsers leave out backgrounds in a forced colour scheme.
  dot: {
    borderWidth: theme['unit-3'] / 2,
    borderRadius: theme['unit-3'] / 2,
    borderColor: theme['color-700'],
  },
  '--dot-disabled': { borderColor: theme['color-on-disabled'] },
}));
