import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/design-system/icon/Icon';
import { Car, CheckFit, Fit, NoFit } from '@/design-system/icons/icons';
import { NeedsMoreInfo } from './NeedsMoreInfo';

const drawings = { fit: Fit, checkfit: CheckFit, nofit: NoFit, needsmoreinfo: NeedsMoreInfo, default: Car };
/** In units of 4. */
const sizes = { small: 6, medium: 8, default: 10 };

interface VehicleIconProps {
  variant?: keyof typeof drawings;
  size?: keyof typeof sizes;
  style?: StyleProp<ViewStyle>;
}

/** Says with a car whether a part fits. */
const VehicleIcon = ({ variant = 'default', size = 'default', style }: VehicleIconProps) => (
  <Icon svg={drawings[variant] ?? Car} size={sizes[size] ?? sizes.default} style={style} />
);

export default VehicleIcon;
