/*
 * Lays out the sheet shown after an add: a fixed heading, a scrolling middle with the added part,
 * the subtotal and the suggestions, and fixed buttons below. The product and the shopping key it
 * was opened for come from the route, while the current key comes from the store. Comparing the
 * two decides whether the suggestions are mounted at all.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCurrentScreen, trackEvent } from '@/analytics';
import { colors } from '@/components/kv-mobile-components';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector } from '@/core/store/hooks';
import { Button, CheckmarkCircle, Icon, Link, Text } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { AddedProduct } from './AddedProduct';
import { CartSubtotal } from './CartSubtotal';
import { Suggestions } from './Suggestions';

/** Confirms an added part, and leads to the cart or back to the shop. */
export function MiniCart({ route, navigation }: StackScreenProps<RootRoutes, 'MiniCart'>) {
  // openedFor stays as it was passed, while the key in the store can move on. Once they differ,
  // Suggestions unmounts and its state is lost, but the added part and the subtotal stay.
  const { product, openedFor } = route.params;
  // Another phone may have changed the vehicle or the store. The suggestions for those don't fit this part.
  const isUpToDate = useAppSelector(getShoppingKey) === openedFor;
  // Added to the footer's own padding of 32: an inset of 34 gives 66, and a device without one
  // keeps 32.
  const { bottom } = useSafeAreaInsets();

  // The event goes out first, so that the page type is read before the navigation starts. The cart
  // replaces this sheet in the stack, so going back from the cart doesn't lead to it again.
  function openCart() {
    trackEvent('miniCartClick', { customLinkName: `${getCurrentScreen()?.pageType}-miniCartClick` });
    navigation.replace('PurchaseModal');
  }

  return (
    <View style={styles.sheet}>
      <View style={styles.heading}>
        <Icon svg={CheckmarkCircle} color="success" />
        <Text size="150" weight="bold" lineHeight={1.25}>
          Added to cart!
        </Text>
      </View>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
        <AddedProduct product={product} />
        <CartSubtotal />
        {isUpToDate && <Suggestions product={product} />}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 32 }]}>
        <Button onPress={openCart}>View Cart and Checkout</Button>
        <Link size="small" onPress={() => navigation.goBack()} style={styles.link}>
          Continue Shopping
        </Link>
      </View>
    </View>
  );
}

/**
 * The footer's negative shadow offset throws the shadow upwards, onto the content that scrolls
 * behind it. Android draws its shadow from elevation.
 */
const styles = StyleSheet.create({
  // The frame limits the height of the sheet. The content between heading and buttons scrolls.
  sheet: { flexShrink: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  footer: {
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.08,
    shadowRadius: 4,
    elevation: 8,
  },
  link: { alignSelf: 'center' },
});
