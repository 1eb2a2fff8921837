import type { CompositeScreenProps } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { HelpButton } from '@/components/kv-mobile-components/header/HelpButton';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import {
  interpolatedAnimationHandler,
  StickyHeader,
} from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import { Title } from '@/components/kv-mobile-components/typography';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { AccountRoutes, RootRoutes } from '@/navigation/routes';
import { RefreshControl } from '@/platform/refresh-control';
import { announce } from '@/platform/screen-reader';
import { OrderHistoryEmptyState } from './OrderHistoryEmptyState';
import { OrderHistoryFilters } from './OrderHistoryFilters';
import { OrderHistoryItem } from './OrderHistoryItem';
import { useOrderHistory } from './useOrderHistory';

type OrderHistoryScreenProps = CompositeScreenProps<
  StackScreenProps<AccountRoutes, 'OrderHistory'>,
  StackScreenProps<RootRoutes>
>;

/** What the customer has bought, the newest first. */
export function OrderHistoryScreen({ navigation }: OrderHistoryScreenProps) {
  const scrolled = useSharedValue(0);
  const history = useOrderHistory(() => {
    void awaitAlert('Kestrova', 'Oooops, something went wrong when fetching orders').then(() =>
      leaveScreen(navigation),
    );
  });
  const { orders, isBusy, updateDetails } = history;
  const isCovered = useIsCovered(isBusy);
  useEffect(() => void trackScreen(SCREENS.OrderHistoryScreen), []);

  const refresh = () => {
    announce('Refreshing order history data');
    history.refresh();
  };

  return (
    <View style={styles.screen}>
      <StickyHeader
        headerTitle="Order History"
        accessibilityRole="header"
        onBackPress={navigation.goBack}
        rightButton={
          <HelpButton
            aria-label="questions or concerns"
            onPress={() => navigation.navigate('ContactUsBottomSheet')}
          />
        }
        animationValue={scrolled}
      />
      <View style={styles.page}>
        <FlatList
          testID="order-history"
          data={orders}
          keyExtractor={({ orderId }) => orderId}
          renderItem={({ item }) => (
            <OrderHistoryItem
              order={item}
              onPress={() =>
                navigation.navigate('OrderDetails', {
                  orderDetails: item,
                  updateDetails,
                  isTrackOrder: false,
                })
              }
            />
          )}
          ListHeaderComponent={
            <View style={styles.top}>
              <Title size={2} role="heading" accessibilityHint="Drag the screen down to refresh the data">
                Order History
              </Title>
              <OrderHistoryFilters {...history} />
            </View>
          }
          ListEmptyComponent={isBusy ? null : OrderHistoryEmptyState}
          refreshControl={<RefreshControl refreshing={history.isRefreshing} onRefresh={refresh} />}
          onScroll={interpolatedAnimationHandler(scrolled)}
          scrollEventThrottle={16}
        />
        <Loading isLoading={isCovered} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  page: { flex: 1 },
  top: { gap: 16, padding: 16 },
});
