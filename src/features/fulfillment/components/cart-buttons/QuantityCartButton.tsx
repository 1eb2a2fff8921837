import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/design-system';
import { DOT_SIZE, FlyToCartContext } from './FlyToCartContext';
import { type SlotProps, ShrinkingSlot } from './ShrinkingSlot';

interface QuantityCartButtonProps {
  onPress: () => void;
  text: string;
  accessibilityLabel: string;
  loading: boolean;
  itemInCart: boolean;
  disabled?: boolean;
  /** For the product page: the button shrinks beside the quantity, and a dot moves from it to the cart. */
  large?: boolean;
  /** Shown beside the button while the part is in the cart. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Tiles have no animation, because a shelf has many of them. */
const FixedSlot = ({ ref, children }: SlotProps) => (
  <View ref={ref} style={styles.free}>
    {children}
  </View>
);

export function QuantityCartButton({
  onPress,
  text,
  accessibilityLabel,
  loading,
  itemInCart,
  disabled = false,
  large = false,
  children,
  style,
  buttonStyle,
  textStyle,
}: QuantityCartButtonProps) {
  const flyToCart = useContext(FlyToCartContext);
  const button = useRef<View>(null);
  const start = useRef({ x: 0, y: 0 });
  const wasInCart = useRef(itemInCart);
  const isNarrow = large && itemInCart && !disabled;
  useEffect(() => {
    if (large && itemInCart && !wasInCart.current) flyToCart?.(start.current);
    wasInCart.current = itemInCart;
  }, [flyToCart, itemInCart, large]);

  function press() {
    // The button of the design system still reports presses while it is loading.
    if (loading) return;
    if (large && !itemInCart)
      button.current?.measure((_x, _y, buttonWidth, height, x, y) => {
        start.current = { x: x + (buttonWidth - DOT_SIZE) / 2, y: y + (height - DOT_SIZE) / 2 };
      });
    onPress();
  }

  const Slot = large ? ShrinkingSlot : FixedSlot;
  return (
    <View style={[styles.row, style]}>
      <Slot ref={button} isNarrow={isNarrow}>
        <Button
          variant={text === 'VIEW IN CART' ? 'secondary' : 'primary'}
          onPress={press}
          loading={loading}
          disabled={disabled}
          style={[large ? styles.round : styles.square, buttonStyle]}
          textStyle={textStyle}
          attributes={{ testID: disabled ? 'disabled-qty-cart-btn' : 'qty-cart-btn', accessibilityLabel }}
        >
          {text}
        </Button>
      </Slot>
      {!disabled && itemInCart && children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Its parent may be a row or a column.
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  free: { flex: 1 },
  round: { height: 45, borderRadius: 24, paddingHorizontal: 8 },
  square: { height: 45, borderRadius: 4 },
});
