import { Switch as SystemSwitch, type SwitchProps } from 'react-native';
import { switchLook } from './switchLook';

/** The system's switch, which says its role by itself. */
export const Switch = ({ value = false, 'aria-label': name, ...others }: SwitchProps) => (
  <SystemSwitch
    {...others}
    {...switchLook}
    value={value}
    // The phone's switch reads no aria-*.
    accessibilityLabel={name}
    accessibilityState={{ selected: value }}
  />
);
