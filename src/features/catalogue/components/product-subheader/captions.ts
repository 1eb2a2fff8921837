import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

/**
 * Static styles for the small texts below a product's name. Styles that are computed for each text would be slower, and
 * a shelf has many of these texts.
 */
export const captions = StyleSheet.create({
  name: { color: colors.gray7, fontSize: 12, lineHeight: 16 },
  value: { color: colors.gray6, fontSize: 12, lineHeight: 16 },
  rating: { marginHorizontal: 2, color: colors.gray6, fontSize: 12, fontWeight: '500', lineHeight: 16 },
});
