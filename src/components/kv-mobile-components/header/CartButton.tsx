import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/design-system/icon/Icon';
import { Add, Cart } from '@/design-system/icons/icons';
import { Text } from '@/design-system/text/Text';
import { View } from '@/design-system/view/View';
import { colors } from '../colors/colors';

interface CartButtonProps {
  onPress?: () => void;
  color?: ComponentProps<typeof Icon>['color'];
  /** Draws the button on a gray disc, for colorful headers. */
  alternativeColors?: boolean;
}

const MAX_COUNT = 99;

const describeCount = (count: number) => {
  if (count === 0) return 'Cart, no items';
  return count === 1 ? 'Cart, 1 item' : `Cart, ${count} items`;
};

/** Opens the cart and shows the number of items in it. */
export function CartButton({ onPress, color = 'accent', alternativeColors = false }: CartButtonProps) {
  const count = useAppSelector((state) => state.cart.cartCount) ?? 0;
  const isOnPrimary = color === 'on-primary';
  return (
    <TouchableOpacity
      testID="basket-root"
      accessibilityRole="button"
      aria-label={describeCount(count)}
      onPress={onPress}
      style={[styles.button, alternativeColors && styles.disc]}
    >
      <Icon
        svg={Cart}
        size={5.5}
        color={alternativeColors ? '600' : color}
        style={count > 0 && styles.besideBadge}
      />
      {count > 0 && (
        <View backgroundColor={isOnPrimary ? 'accent' : 'primary'} borderRadius="round" style={styles.badge}>
          <Text
            weight="medium"
            color={isOnPrimary ? 'primary' : 'on-primary'}
            maxLines={1}
            style={styles.count}
            attributes={{ testID: 'basket-text-count', allowFontScaling: false }}
          >
            {Math.min(count, MAX_COUNT)}
          </Text>
          {count > MAX_COUNT && (
            <View
              backgroundColor="accent"
              borderRadius="round"
              style={styles.plus}
              attributes={{ testID: 'plus-icon' }}
            >
              <Icon svg={Add} size={1.5} color="on-accent" />
            </View>
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  disc: { borderRadius: 22, backgroundColor: colors.gray1 },
  // The badge overlaps the upper right corner of the icon.
  besideBadge: { top: 3, left: 5 },
  badge: { top: -5, left: -5, width: 15, height: 15, alignItems: 'center', justifyContent: 'center' },
  count: { marginLeft: 1, fontSize: 8, lineHeight: 10 },
  plus: { position: 'absolute', top: -3, right: -3, padding: 1 },
});
