/*
 * Draws the Google Pay button, a dark box with the mark in its middle, and leaves the effect of a
 * press to the caller.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { GooglePayIcon } from './paymentIcons';

/** The height of all buttons that start or complete a purchase. */
export const CHECKOUT_BUTTON_HEIGHT = 40;

/**
 * `hitSlop` adds 2 above and 2 below, so a button 40 high reacts to touches over a height of 44.
 */
export const CheckoutButtonAGPay = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Buy with Google Pay button"
    testID="google-pay-button"
    onPress={onPress}
    hitSlop={{ top: 2, bottom: 2 }}
    style={styles.button}
  >
    <View style={styles.mark}>
      <GooglePayIcon color={colors.white} isFramed={false} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: CHECKOUT_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.darkBlack,
  },
  mark: { height: CHECKOUT_BUTTON_HEIGHT, aspectRatio: 1.88 },
});
