import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/design-system/icon/Icon';
import { carWithBadge } from '@/design-system/icons/carWithBadge';
import { createIcon } from '@/design-system/icons/createIcon';
import { Car, CheckFit, Fit, NoFit } from '@/design-system/icons/icons';

/** A car with an "i": make and model alone don't tell whether the part fits. */
const NeedsMoreInfo = createIcon('NeedsMoreInfo', {
  shape: carWithBadge('M15 4.3h2v2h-2zM15 7.3h2v4.4h-2z'),
});

const drawings = { fit: Fit, checkfit: CheckFit, nofit: NoFit, needsmoreinfo: NeedsMoreInfo, default: Car };
const sizes = { small: 6, medium: 8, default: 10 };

interface VehicleIconProps {
  variant?: keyof typeof drawings;
  size?: keyof typeof sizes;
  style?: StyleProp<ViewStyle>;
}

/** A car whose badge shows whether a part fits. */
const VehicleIcon = ({ variant = 'default', size = 'default', style }: VehicleIconProps) => (
  <Icon svg={drawings[variant] ?? Car} size={sizes[size] ?? sizes.default} style={style} />
);

export default VehicleIcon;
