/*
 * Gives the cart a stack of its own with one screen and a custom header. The screen waits for the
 * first configuration and then shows either the navigator with saved items or the plain cart.
 * Nothing is passed as route params: the header and the screen read what they need through hooks.
 */
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { getSaveForLaterEnabled } from '@/core/configuration/globalConfig';
import { useIsFirstConfigLoading } from '@/core/configuration/useIsFirstConfigLoading';
import { useAppSelector } from '@/core/store/hooks';
import { appStack } from '@/navigation/stack/appStack';
import { CartNavigator } from './CartNavigator';
import { CartScreen } from './cart/CartScreen';
import { CartToolbarSubtitle } from './CartToolbarSubtitle';

const Stack = createStackNavigator<{ Cart: undefined }>();

/**
 * A custom header replaces the built-in one, so it has to add the top inset itself to stay clear
 * of the status bar.
 */
function Header({ navigation }: Pick<StackHeaderProps, 'navigation'>) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top, backgroundColor: colors.white }}>
      <ModalToolbar
        title="Cart"
        subTitle={() => <CartToolbarSubtitle />}
        onBack={navigation.goBack}
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel="Close cart"
        shouldDisplayShadow={false}
      />
    </View>
  );
}
/**
 * The stack calls `header` as a plain function. Returning an element makes `Header` a component of
 * its own, where the inset hook may run.
 */
const header = ({ navigation }: StackHeaderProps) => <Header navigation={navigation} />;

/** The configuration decides whether there is a tab for saved items. */
function Cart() {
  const isConfigLoading = useIsFirstConfigLoading();
  const hasSavedList = useAppSelector(getSaveForLaterEnabled);
  // Called before the early return, because hooks must run in the same order on each render.
  const isCovered = useIsCovered(isConfigLoading);
  // Waiting here keeps `CartScreen` from being mounted first and then replaced by `CartNavigator`
  // once the flag arrives.
  if (isConfigLoading) return <Loading isLoading={isCovered} testID="cart-screen-loading" />;
  return hasSavedList ? <CartNavigator /> : <CartScreen />;
}

/** The cart, shown above the tabs. */
export const PurchaseNavigator = () => (
  <Stack.Navigator {...appStack} screenOptions={{ header }}>
    <Stack.Screen name="Cart" component={Cart} />
  </Stack.Navigator>
);
