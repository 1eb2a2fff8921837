import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { ListScreen } from '@/components/kv-mobile-components/lists/ListScreen';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { isSeen, useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';
import { RefreshControl } from '@/platform/refresh-control';
import { announce } from '@/platform/screen-reader';
import { GuestOrderLink } from './GuestOrderLink';
import { OrderHistoryEmptyState } from './OrderHistoryEmptyState';
import { OrderHistoryFilters } from './OrderHistoryFilters';
import { OrderHistoryItem } from './OrderHistoryItem';
import { useOrderHistory } from './useOrderHistory';

type OrderHistoryScreenProps = InnerScreenProps<AccountRoutes, 'OrderHistory'>;

/** What the customer has bought, the newest first. */
export function OrderHistoryScreen({ navigation }: OrderHistoryScreenProps) {
  const history = useOrderHistory(() => {
    // Who looks elsewhere comes back to another try.
    if (isSeen(navigation))
      showAlert('Kestrova', 'Oooops, something went wrong when fetching orders', [
        { text: 'OK', onPress: () => leaveScreen(navigation) },
      ]);
  });
  const { orders, isBusy, updateDetails } = history;
  const isCovered = useIsCovered(isBusy);
  useReportScreen(SCREENS.OrderHistoryScreen);

  // Something may have been ordered meanwhile, or sent.
  useOnReturn(() => {
    if (isBusy) history.refresh();
    else void updateDetails();
  });

  const refresh = () => {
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
      // Purchases in two stores can share their number.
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
