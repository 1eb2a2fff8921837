/*
 * A control of three parts: less, the current quantity, and more. It holds no quantity itself:
 * presses go to the callbacks, and the number changes only when the parent passes a new one. The
 * screen reader setting decides both the flag sent with a press and whether the number acts as a
 * button.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import { Body } from '@/components/kv-mobile-components/typography';
import { AddIcon, SubtractIcon, TrashIcon } from './icons';
import { SubButton } from './SubButton';

interface QuantityCartModifierButtonProps {
  /** `sendNow` is true when the change must be sent at once. */
  onLessPress: (sendNow: boolean) => void;
  onMorePress: (sendNow: boolean) => void;
  /**
   * Not called while a screen reader is on; the number is then plain text.
   */
  onQtyPress: () => void;
  quantity: number;
  /**
   * Undefined and 0 both mean no upper limit. With 5, "+" still works at 4 and is disabled at 5.
   */
  maxQuantity?: number;
  /**
   * Blocks both buttons, so no further step is made from a number that is about to change. The
   * number itself stays pressable.
   */
  loading: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The quantity of a part in the cart. With a screen reader, each press is sent at once, and there is no wheel picker.
 */
export function QuantityCartModifierButton({
  onLessPress,
  onMorePress,
  onQtyPress,
  quantity,
  maxQuantity,
  loading,
  textStyle,
}: QuantityCartModifierButtonProps) {
  const isScreenReaderOn = useScreenReaderEnabled();
  // The trash replaces the minus at the last piece: 2 shows the minus, 1 shows the trash. It also
  // stays at 0, while the control fades out.
  const LessIcon = quantity > 1 ? SubtractIcon : TrashIcon;

  return (
    <Animated.View exiting={FadeOut} style={styles.row} testID="qty-cart-modifier-btn-container">
      <SubButton
        testID="decrease-qty-btn"
        accessibilityLabel="Decrease Quantity In Cart"
        aria-busy={loading}
        disabled={loading}
        onPress={() => onLessPress(isScreenReaderOn)}
      >
        <LessIcon />
      </SubButton>
      <NativeTouchable
        style={styles.quantity}
        // While this fades out, it must not get the focus.
        disabled={quantity === 0}
        onPress={() => !isScreenReaderOn && onQtyPress()}
        attributes={{
          testID: 'qty-text',
          accessibilityRole: isScreenReaderOn ? 'text' : 'button',
          accessibilityLabel: `Current quantity ${quantity}`,
          'aria-live': 'polite',
        }}
      >
        <Body style={[styles.text, textStyle]}>{quantity}</Body>
      </NativeTouchable>
      <SubButton
        testID="increase-qty-btn"
        accessibilityLabel="Increase Quantity In Cart"
        aria-busy={loading}
        disabled={loading || (!!maxQuantity && quantity >= maxQuantity)}
        onPress={() => onMorePress(isScreenReaderOn)}
      >
        <AddIcon color={maxQuantity && quantity === maxQuantity ? colors.gray8 : colors.black} />
      </SubButton>
    </Animated.View>
  );
}

/**
 * The number has flex 2 and each SubButton flex 1, so it takes half of the width. Clipping keeps
 * the buttons inside the round border.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', minHeight: 45, borderWidth: 1, borderRadius: 24, overflow: 'hidden' },
  quantity: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 24, color: colors.darkBlack },
});
