import { notificationAsync, NotificationFeedbackType } from 'expo-haptics';
import type { HapticsPlatform } from './types';

export const playSuccessHaptic: HapticsPlatform['playSuccessHaptic'] = () => {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
};
