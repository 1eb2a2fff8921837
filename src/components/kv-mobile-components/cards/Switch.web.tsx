import { Switch as SystemSwitch, type SwitchProps } from 'react-native';
import { colors } from '../colors/colors';
import { switchLook } from './switchLook';

/** react-native-web has a separate color for the thumb of a switch that is on. */
const thumb = { activeThumbColor: colors.white };

/**
 * The switch is only 20 points high in a browser. The label around it enlarges the touch area without taking more
 * space.
 */
export const Switch = (props: SwitchProps) => (
  <label style={{ display: 'flex', padding: 12, margin: -12 }}>
    <SystemSwitch {...props} {...switchLook} {...thumb} />
  </label>
);
