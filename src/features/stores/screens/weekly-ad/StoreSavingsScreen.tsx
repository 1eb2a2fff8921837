/*
 * Shows the weekly ad as an HTML page in a web view, built from the id of the preferred store.
 * Until shopping data has loaded and while there is no store id, a loading view stands in. The
 * page reports a missing ad by a message, which swaps the web view for an error view, and presses
 * on links go through followAdLink, which decides whether the web view may load them.
 */
import { useState } from 'react';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { WebPage } from '@/components/kv-mobile-components/web-view/WebPage';
import { useIsShoppingLoading } from '@/core/shopping/useIsShoppingLoading';
import { useAppSelector } from '@/core/store/hooks';
import type { BrowsingTab } from '@/navigation/routes';
import { getStoreId } from '../../state/storesSlice';
import { type AdNavigation, followAdLink } from './followAdLink';
import { AD_MISSING, getStoreSavingsTemplate } from './getStoreSavingsTemplate';

interface StoreSavingsScreenProps {
  navigation: AdNavigation;
  route: { params?: { currentTab?: BrowsingTab } };
}

/** The weekly ad of the preferred store. */
export function StoreSavingsScreen({ navigation, route }: StoreSavingsScreenProps) {
  const storeRef = useAppSelector(getStoreId);
  // A link may open the ad before the preferred store has loaded.
  const isStarting = useIsShoppingLoading() && !storeRef;
  const [isMissing, setIsMissing] = useState(false);
  useCurrentScreenOnReturn(SCREENS.Circular);
  // When the store changes, the ad loads again, even while another screen covers it.
  const reportView = () => {
    // The load can end while another screen is on top, and a view reported then would be credited
    // to a screen the customer isn't looking at.
    if (navigation.isFocused()) void trackScreen(SCREENS.Circular);
  };
  if (isStarting) return <Loading isLoading />;
  // Resetting the flag mounts the web view anew, which loads the ad from the start.
  if (isMissing) return <ErrorStateView onRetry={() => setIsMissing(false)} />;
  return (
    <WebPage
      title="Deals & Savings"
      source={{ html: getStoreSavingsTemplate(storeRef) }}
      onMessage={({ nativeEvent }) => setIsMissing(nativeEvent.data === AD_MISSING)}
      onLoadEnd={reportView}
      onShouldStartLoadWithRequest={({ url }) => followAdLink(url, navigation, route.params?.currentTab)}
    />
  );
}
