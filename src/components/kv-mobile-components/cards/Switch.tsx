import { Switch as SystemSwitch, type SwitchProps } from 'react-native';
import { switchLook } from './switchLook';

/** The system's switch, which has its own accessibility role. */
export const Switch = ({ value = false, 'aria-label': name, ...others }: SwitchProps) => (
  <SystemSwitch
    {...others}
    {...switchLook}
    value={value}
    // The native switch ignores `aria-label`.
    accessibilityLabel={name}
    accessibilityState={{ selected: value }}
  />
);
