import { notificationAsync, NotificationFeedbackType } from 'expo-haptics';
import type { HapticsPlatform } from './types';

export const confirmByTouch: HapticsPlatform['confirmByTouch'] = () => {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
};
