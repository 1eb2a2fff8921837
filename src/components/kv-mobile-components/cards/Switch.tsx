import { Switch as SystemSwitch, type SwitchProps } from 'react-native';
import { colors } from '../colors/colors';

const look = {
  trackColor: { false: colors.gray3, true: colors.orange2 },
  thumbColor: colors.white,
  // What a browser takes for the thumb that is on.
  activeThumbColor: colors.white,
};

/** The system's switch, which says its role by itself. */
export const Switch = ({ value = false, ...others }: SwitchProps) => (
  <SystemSwitch
    {...others}
    {...look}
    value={value}
    // The phone's switch reads no aria-*.
    accessibilityState={{ selected: value }}
  />
);
