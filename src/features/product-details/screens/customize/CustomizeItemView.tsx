import { type RouteProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KVIconList } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { prepareWebViewCookies, readCookies, setWebViewCookies } from '@/core/cookies/cookies';
import { getWebUserAgent } from '@/core/environment/userAgents';
import { useAppDispatch } from '@/core/store/hooks';
import { refreshCartThunk } from '@/features/cart/state/cartThunks';
import type { ModalRoutes } from '@/navigation/routes';
import { useBackListener } from '@/platform/back';
import { WebView } from '@/platform/web-view';
import { getPageAddress } from '../../api/getPageAddress';

async function prepareSession(): Promise<string> {
  await setWebViewCookies();
  return prepareWebViewCookies((await readCookies()).text);
}

/** The page on the web site where a part is made to order. It knows the customer, so it fills the same cart. */
export function CustomizeItemView({ route }: { route: RouteProp<ModalRoutes, 'CustomizeItemView'> }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [cookies, setCookies] = useState<string>();
  // The session goes nowhere else.
  const uri = getPageAddress(route.params.skuUrl);

  useEffect(() => {
    // Without the session, the web site still shows the page.
    prepareSession().then(setCookies, () => setCookies(''));
    return () => void dispatch(refreshCartThunk(true));
  }, [dispatch]);
  useBackListener(() => {
    navigation.goBack();
    return true;
  }, useIsFocused());

  return (
    <>
      <ModalStatusBar />
      <ModalToolbar
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel="Close"
        onBack={navigation.goBack}
      />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={20}
        style={[styles.page, { paddingBottom: bottom || 16 }]}
      >
        {!!uri && cookies !== undefined && (
          <WebView
            source={{ uri, headers: cookies ? { Cookie: cookies } : undefined }}
            userAgent={getWebUserAgent()}
            startInLoadingState
            renderLoading={() => <Loading isLoading />}
            style={styles.page}
          />
        )}
      </KeyboardAvoidingView>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
