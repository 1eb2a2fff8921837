import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { getWebUserAgent } from '@/core/environment/userAgents';
import { useAppSelector } from '@/core/store/hooks';
import type { BrowsingTab } from '@/navigation/routes';
import { WebView } from '@/platform/web-view';
import { getStoreId } from '../../state/storesSlice';
import { type AdNavigation, followAdLink } from './followAdLink';
import { getStoreSavingsTemplate } from './getStoreSavingsTemplate';

interface StoreSavingsScreenProps {
  navigation: AdNavigation;
  route: { params?: { currentTab?: BrowsingTab } };
}

/** The weekly ad of the customer's store. */
export function StoreSavingsScreen({ navigation, route }: StoreSavingsScreenProps) {
  const storeRef = useAppSelector(getStoreId);
  return (
    <WebView
      title="Deals & Savings"
      source={{ html: getStoreSavingsTemplate(storeRef) }}
      userAgent={getWebUserAgent()}
      startInLoadingState
      renderLoading={() => <Loading isLoading />}
      onLoadEnd={() => void trackScreen(SCREENS.Circular)}
      onShouldStartLoadWithRequest={({ url }) => followAdLink(url, navigation, route.params?.currentTab)}
    />
  );
}
