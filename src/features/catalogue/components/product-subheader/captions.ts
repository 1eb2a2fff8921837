import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

/** The small print under a product's name. As classes, because a shelf has much of it. */
export const captions = StyleSheet.create({
  name: { color: colors.gray7, fontSize: 12, lineHeight: 16 },
  value: { color: colors.gray6, fontSize: 12, lineHeight: 16 },
  rating: { marginHorizontal: 2, color: colors.gray6, fontSize: 12, fontWeight: '500', lineHeight: 16 },
});
