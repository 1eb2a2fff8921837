import { Share } from 'react-native';
import type { SharePlatform } from './types';

export const share: SharePlatform['share'] = async ({ title, message }) => {
  const { action } = await Share.share({ title, message }, { dialogTitle: title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};
