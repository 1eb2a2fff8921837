import { Switch as SystemSwitch, type SwitchProps } from 'react-native';
import { colors } from '../colors/colors';
import { switchLook } from './switchLook';

/** What a browser calls the thumb that is on. */
const thumb = { activeThumbColor: colors.white };

/** A browser's switch is 20 high. The label around it takes the presses of a finger, and no more room. */
export const Switch = (props: SwitchProps) => (
  <label style={{ display: 'flex', padding: 12, margin: -12 }}>
    <SystemSwitch {...props} {...switchLook} {...thumb} />
  </label>
);
