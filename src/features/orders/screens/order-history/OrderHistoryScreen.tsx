/*
 * Connects the order history hook to a list screen: useOrderHistory loads the orders and keeps the
 * filter, and this screen passes its whole result to the filters and its orders to the list.
 * Loading starts when the hook mounts, and starts again on a pull or when the customer returns to
 * the screen. Rows open the order details and hand over updateDetails, so that screen can ask for
 * a silent reload of this list. While the orders for the current filter aren't loaded, the empty
 * state and the guest link stay hidden, so a pending load doesn't look like an empty history.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { ListScreen } from '@/components/kv-mobile-components/lists/ListScreen';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { Body } from '@/components/kv-mobile-components/typography';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { isScreenVisible, useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';
import { RefreshControl } from '@/platform/refresh-control';
import { announce } from '@/platform/screen-reader';
import { OrderHistoryEmptyState } from './OrderHistoryEmptyState';
import { OrderHistoryFilters } from './OrderHistoryFilters';
import { OrderHistoryItem } from './OrderHistoryItem';
import { useOrderHistory } from './useOrderHistory';

/** The order history doesn't have orders that were placed as a guest. */
export const GuestOrderLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
    <Body>
      {'Ordered as a guest? '}
      <Body underline>Track My Order</Body>
    </Body>
  </TouchableOpacity>
);

type OrderHistoryScreenProps = InnerScreenProps<AccountRoutes, 'OrderHistory'>;

/** The customer's orders, the newest first. */
export function OrderHistoryScreen({ navigation }: OrderHistoryScreenProps) {
  const history = useOrderHistory(() => {
    // A customer who is on another screen needs no alert: the history loads again when they return.
    if (isScreenVisible(navigation))
      showAlert('Kestrova', 'Oooops, something went wrong when fetching orders', [
        { text: 'OK', onPress: () => leaveScreen(navigation) },
      ]);
  });
  // isBusy compares the filter of the loaded orders with the current one, so it's also true after
  // a failed first load or a failed filter change, not just during a request.
  const { orders, isBusy, updateDetails } = history;
  const isCovered = useIsCovered(isBusy);
  useReportScreen(SCREENS.OrderHistoryScreen);

  // There may be new orders, or a new status.
  useOnReturn(() => {
    // A busy history has no orders for its filter yet, so its reload must report a failure through
    // the alert. Otherwise the list is already usable, and updateDetails keeps it as it is if the
    // request fails.
    if (isBusy) history.refresh();
    else void updateDetails();
  });

  const refresh = () => {
    // Only a pull is announced. The reload on return calls history.refresh directly and stays
    // silent.
    announce('Refreshing order history data');
    history.refresh();
  };

  return (
    <ListScreen
      title="Order History"
      titleHint="Drag the screen down to refresh the data"
      help={{
        'aria-label': 'questions or concerns',
        onPress: () => navigation.navigate('ContactUsBottomSheet'),
      }}
      top={<OrderHistoryFilters {...history} />}
      isCovered={isCovered}
      testID="order-history"
      data={orders}
      // Purchases in different stores can have the same number.
      keyExtractor={({ orderId, orderDate }) => `${orderId} ${orderDate}`}
      renderItem={({ item }) => (
        <OrderHistoryItem
          order={item}
          onPress={() =>
            navigation.navigate('OrderDetails', { orderDetails: item, updateDetails, isTrackOrder: false })
          }
        />
      )}
      ListEmptyComponent={isBusy ? null : OrderHistoryEmptyState}
      ListFooterComponent={
        isBusy ? null : <GuestOrderLink onPress={() => navigation.navigate('TrackOrder')} />
      }
      refreshControl={<RefreshControl refreshing={history.isRefreshing} onRefresh={refresh} />}
    />
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 56, paddingHorizontal: 16 },
});
