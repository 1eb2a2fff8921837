import type { DrawingComponent } from '../icon/Drawing';
import { CheckmarkCircle, ExclamationCircle, ExclamationTriangle, InfoCircle } from '../icons/icons';
import type { ColorRole } from '../theme/theme';
import type { NotificationType } from './notificationTypes';

interface TypeStyle {
  icon?: DrawingComponent;
  iconColor?: ColorRole;
  /** Light text on a dark banner; the others are light, with a bar in the colour of their type. */
  dark?: boolean;
  bar?: ColorRole;
}

export const typeStyles: Record<NotificationType, TypeStyle> = {
  info: { icon: InfoCircle, iconColor: 'focus', bar: 'blue-300' },
  success: { icon: CheckmarkCircle, iconColor: 'success', bar: 'green-300' },
  error: { icon: ExclamationCircle, iconColor: 'error', bar: 'red-100' },
  warning: { icon: ExclamationTriangle, iconColor: 'warning', bar: 'yellow-100' },
  'high-alert': { icon: ExclamationTriangle, iconColor: 'warning', dark: true },
  'snack-bar': { dark: true },
};
