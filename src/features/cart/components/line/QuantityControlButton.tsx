/*
 * Draws one of the two buttons beside a quantity and hands each press to the parent, without
 * changing the quantity itself.
 */
import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import type { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { AddIcon, SubtractIcon, TrashIcon } from '@/features/fulfillment/components/cart-buttons/icons';

interface QuantityControlButtonProps {
  isPositive?: boolean;
  /** The current quantity. At 1, the "-" button shows a trash icon. */
  quantity?: number;
  isDisabled?: boolean;
  onPress: () => void;
  accessibilityLabel: string;
  /**
   * Spread before the role, label and handler, so that those win if both set the same prop.
   */
  description?: ReturnType<typeof describeBy>;
}

export function QuantityControlButton({
  isPositive = false,
  quantity = 0,
  isDisabled = false,
  onPress,
  accessibilityLabel,
  description,
}: QuantityControlButtonProps) {
  // A quantity of 0, which is also the default, gets the trash icon like 1 does. From 2 on, it is
  // "-".
  const LessIcon = quantity > 1 ? SubtractIcon : TrashIcon;
  const Icon = isPositive ? AddIcon : LessIcon;
  return (
    <Pressable
      {...description}
      role="button"
      aria-label={accessibilityLabel}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon color={isDisabled ? colors.gray8 : colors.black} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 42, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
