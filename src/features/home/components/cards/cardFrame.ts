import { StyleSheet } from 'react-native';

/**
 * Minimum heights that fit any content of a card, so that nothing below moves when it has loaded. Larger texts make the
 * cards grow.
 */
export const cardFrame = StyleSheet.create({
  user: { minHeight: 172, borderRadius: 8, overflow: 'hidden' },
  store: { minHeight: 244, borderRadius: 8, overflow: 'hidden' },
  vehicle: { minHeight: 244, borderRadius: 8, overflow: 'hidden' },
});
