/*
 * Loads the deals of one product and lists them as cards under that product. The screen owns what
 * the cards share: the runner that admits one action at a time and the flag for an unavailable
 * deal. A card sets the flag through `setDealError`, which shows the notification at the top of
 * the list. The same notification appears when the loaded list is empty, but then it can't be
 * closed.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getDealsDetails } from '@/core/endpoints/dealUrls';
import { getRequest } from '@/core/http/requests';
import { Notification } from '@/design-system';
import { DealsPage } from '../../components/DealsPage';
import { DealsVehicleBanner } from '../../components/DealsVehicleBanner';
import type { Deal } from '../../state/dealRecords';
import type { DealRoutes } from '../../state/dealRoutes';
import { DealCard } from './DealCard';
import { LeadingItemCard } from './LeadingItemCard';

const UNAVAILABLE = 'This deal is currently unavailable, please select another option or try again later.';

/**
 * The response holds the deals in a record, and only its values are kept. An empty record gives an
 * empty array, which the screen treats as ended deals, not as a failed request.
 */
const fetchDeals = async (skuId: string) =>
  Object.values((await getRequest<{ deals: Record<string, Deal> }>(getDealsDetails(skuId))).deals);

export function DealsAndBundlesScreen({
  route,
  navigation,
}: StackScreenProps<DealRoutes, 'DealsAndBundlesScreen'>) {
  const { leadingItem, dealsLabel } = route.params;
  const { skuNumber } = leadingItem;
  // Deals expire, so they aren't cached.
  const query = useQuery({
    queryKey: ['deals', skuNumber],
    queryFn: () => fetchDeals(skuNumber),
    gcTime: 0,
    retry: false,
  });
  // Undefined until the request succeeds. That's why `hasEnded` compares the length with 0: while
  // loading, undefined === 0 is false and no notification flashes up.
  const { data: deals } = query;
  const { bottom } = useSafeAreaInsets();
  const [isUnavailable, setIsUnavailable] = useState(false);
  /** The last deal may have expired since the product was loaded. */
  const hasEnded = deals?.length === 0;
  // Created here and not in `DealCard`, because a runner per card would let two cards open their
  // deals at once.
  const [runOne] = useOneAtATime();
  const list = useRef<ScrollView>(null);

  // The notification is the first element of the list, and the pressed card may be far below it.
  // Scrolling to the top brings the message into view. Clearing the error leaves the position
  // alone.
  function setDealError(hasFailed: boolean) {
    setIsUnavailable(hasFailed);
    if (hasFailed) list.current?.scrollTo({ y: 0 });
  }

  return (
    <DealsPage title="Deals and Bundles" onClose={navigation.goBack} query={query}>
      <ScrollView ref={list} style={styles.list} contentContainerStyle={{ paddingBottom: bottom + 16 }}>
        {(isUnavailable || hasEnded) && (
          <Notification
            type="error"
            text={UNAVAILABLE}
            onClose={hasEnded ? undefined : () => setIsUnavailable(false)}
          />
        )}
        {!!deals?.length && (
          <>
            <View style={styles.section}>
              <LeadingItemCard item={leadingItem} />
            </View>
            <View style={styles.band} />
            <View style={styles.section}>
              <DealsVehicleBanner text="Deals for your" />
              {deals.map((deal) => (
                <DealCard key={deal.id} {...{ deal, leadingItem, dealsLabel, setDealError, runOne }} />
              ))}
            </View>
          </>
        )}
      </ScrollView>
    </DealsPage>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  section: { gap: 16, padding: 16 },
  band: { height: 8, backgroundColor: colors.gray1 },
});
