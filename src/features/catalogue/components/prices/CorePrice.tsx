import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

interface CorePriceProps {
  price?: string;
  style?: StyleProp<TextStyle>;
}

/** What the customer gets back for the old part. */
export const CorePrice = ({ price, style }: CorePriceProps) =>
  price && price !== '0' && price !== '0.0' ? (
    <Text testID="core-price-text" style={[styles.text, style]}>
      +${price.split('.')[0]} Refundable Core Deposit
    </Text>
  ) : null;

const styles = StyleSheet.create({
  text: { marginBottom: 9, color: colors.gray6, fontSize: 11, fontStyle: 'italic', lineHeight: 16 },
});
