import { useNavigation } from '@react-navigation/native';

/** Closes the cart, and opens the shop at its first screen. */
export function useContinueShopping() {
  const navigation = useNavigation();
  return () =>
    navigation.navigate('Tab', {
      screen: 'ShopTab',
      params: { screen: 'Shop', params: { title: 'Shop' } },
    });
}
