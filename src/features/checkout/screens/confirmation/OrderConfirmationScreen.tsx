/*
 * Thanks the customer for an order, reports the purchase and offers ways out of the screen.
 * Closing, going to the shop and opening the order each take a different navigation path, and
 * sending the app to the background closes the screen too. The order lookup runs through a guard
 * whose busy flag also drives the loading cover. For signed-in customers, the rewards are fetched
 * alongside.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { getSystemBarHeight } from '@/components/kv-mobile-components/header/headerHeights';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { fetchUserRewards } from '@/core/session/rewardsAccount';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system/button/Button';
import { getTrackOrderDetails } from '@/features/orders/api/ordersApi';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { addAppStateListener } from '@/platform/app-state';
import { OrderPlacedAnimation } from './OrderPlacedAnimation';
import { useReportPurchase } from './useReportPurchase';

/**
 * Shown both when the lookup fails and when there is no email to look up with.
 */
const NOT_FOUND = 'Sorry, we could not find order details. Please try again in a moment.';

export function OrderConfirmationScreen({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'OrderConfirmationModal'>) {
  // The email may be empty: the text then says "your email", and openOrder reports that nothing
  // was found.
  const { email, orderNumber } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  const [runOne, isSearching] = useOneAtATime();
  useReportPurchase(route.params);

  // The step passed to leaveScreen targets the home tab, whereas continueShopping goes to the
  // shop.
  const close = () => leaveScreen(navigation, () => navigation.navigate('Tab', { screen: 'HomeTab' }));
  // The customer doesn't need this screen any more when they return to the app.
  const handleAppState = useEffectEvent((state: string) => {
    // iOS also reports "inactive" during short interruptions, such as opening the app switcher.
    // Those leave the screen open.
    if (state === 'background') close();
  });
  // The listener is registered once per mount. The effect event lets it call the close function of
  // the latest render, and the value returned by addAppStateListener serves as the cleanup.
  useEffect(() => addAppStateListener((state) => handleAppState(state)), []);
  // The order has changed the rewards balance. It is read now, so that it is ready when the screen closes, and again on
  // closing for later changes.
  useEffect(() => {
    // Guests skip both reads. If the customer signs in while the screen is open, the effect runs
    // again and reads the balance then.
    if (!isSignedIn) return undefined;
    void fetchUserRewards();
    // The cleanup runs on unmount, and also when isSignedIn changes. The braces-free void keeps
    // the promise from being returned to React.
    return () => void fetchUserRewards();
  }, [isSignedIn]);

  // A reset replaces the navigator's whole history, so the back gesture can't bring the
  // confirmation up again. The nested state opens Shop inside ShopTab directly.
  const continueShopping = () =>
    navigation.reset({
      routes: [
        { name: 'Tab', state: { routes: [{ name: 'ShopTab', state: { routes: [{ name: 'Shop' }] } }] } },
      ],
    });

  async function openOrder() {
    // One checkout can yield several order numbers joined by " & ". The lookup uses the first: "A1
    // & A2" becomes "A1", and a single number passes through whole, since split returns at least
    // one element. Without an email no request is made, and the error object takes the same path
    // as a failed lookup.
    const order = email ? await getTrackOrderDetails(email, orderNumber.split(' & ')[0]!) : { error: true };
    // The early return keeps the confirmation open, so the customer can try again.
    if ('error' in order) return showAlert('Kestrova', NOT_FOUND);
    // Leaving starts after the order has been found, because OrderDetails receives the complete
    // order in its params. With initial set to false, React Navigation keeps the first screen of
    // the account tab below OrderDetails, so going back leads there.
    leaveScreen(navigation, () =>
      navigation.navigate('Tab', {
        screen: 'AccountTab',
        params: {
          screen: 'OrderDetails',
          initial: false,
          params: { orderDetails: order, isTrackOrder: true },
        },
      }),
    );
  }
  // The guard spans the request as well as the navigation or alert that follows it.
  const goToMyOrdersScreen = () => runOne(openOrder);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Close Modal"
        testID="orderConf-closeModal"
        onPress={close}
        style={styles.close}
      >
        <SharedIcon icon={KVIconList.closeIos} size={24} color={colors.orange2} />
      </TouchableOpacity>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <OrderPlacedAnimation />
        <Title size={2} role="heading" style={styles.centred}>
          Thank you for your order!
        </Title>
        <Subtitle size={3} style={styles.centred}>
          {'Your order is being processed! A confirmation email will be sent to '}
          <Subtitle size={3} bold testID="orderConf-email">
            {email || 'your email'}
          </Subtitle>
          {' for order number '}
          <Subtitle size={3} bold testID="orderConf-orderNumber">
            {orderNumber}
          </Subtitle>
          .
        </Subtitle>
        <Button
          size="large"
          onPress={continueShopping}
          textStyle={styles.continue}
          attributes={{ testID: 'orderConf-goToShopTab' }}
        >
          CONTINUE SHOPPING
        </Button>
        <TouchableOpacity
          accessibilityRole="button"
          testID="orderConf-goToTrackOrder"
          onPress={() => void goToMyOrdersScreen()}
          style={styles.link}
        >
          <Subtitle size={3} underline>
            {isSignedIn ? 'View Order Details' : 'Track My Order'}
          </Subtitle>
        </TouchableOpacity>
      </ScrollView>
      <Loading isLoading={useIsCovered(isSearching)} />
    </View>
  );
}

/**
 * The close button is 44 wide around an icon of 24, which gives the finger a larger target than
 * the drawing.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: getSystemBarHeight(),
    marginLeft: 6,
  },
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  continue: { fontSize: 16 },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
});
