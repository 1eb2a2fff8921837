import { StyleSheet } from 'react-native';

/**
 * The cards of Home are as high while they load as they are afterwards, whatever they then hold: nothing below them
 * moves. Larger texts make them grow.
 */
export const cardFrame = StyleSheet.create({
  user: { minHeight: 172, borderRadius: 8, overflow: 'hidden' },
  store: { minHeight: 244, borderRadius: 8, overflow: 'hidden' },
  vehicle: { minHeight: 244, borderRadius: 8, overflow: 'hidden' },
});
