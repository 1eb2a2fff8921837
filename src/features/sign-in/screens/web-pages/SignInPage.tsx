/*
 * Shows a web page below a toolbar with a close button, and keeps it clear of the keyboard. The
 * caller supplies the address and the cookies, and follows the page through the web view callbacks
 * that are passed on. Nothing here decides whether the sign-in succeeded.
 */
import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { getWebUserAgent } from '@/core/environment/userAgents';
import { WebView } from '@/platform/web-view';

interface SignInPageProps extends Pick<
  ComponentProps<typeof WebView>,
  'onMessage' | 'onShouldStartLoadWithRequest' | 'injectedJavaScriptBeforeContentLoaded'
> {
  uri: string;
  /** Nothing is shown before they are in place. */
  cookies?: string;
  onClose: () => void;
}

/** A page of the web site that signs the customer in. */
export function SignInPage({ uri, cookies, onClose, ...page }: SignInPageProps) {
  // Must stay above the early return, because React needs the same hooks in each render.
  const { bottom } = useSafeAreaInsets();
  // Only `undefined` means that the cookies are still awaited. The page must not load earlier,
  // since they travel as a header of its request.
  if (cookies === undefined) return null;
  // A device without a bottom inset gets a padding of 16, while an inset of 34 is used as it is.
  // The props of the caller come first, so they can't replace the source or the user agent.
  return (
    <View style={styles.screen}>
      <ModalStatusBar />
      <ModalToolbar backIcon={KVIconList.closeAndroid} onBack={onClose} />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={20}
        style={[styles.page, { paddingBottom: bottom || 16 }]}
      >
        <WebView
          {...page}
          source={{ uri, headers: { Cookie: cookies } }}
          userAgent={getWebUserAgent()}
          startInLoadingState
          renderLoading={() => <Loading isLoading />}
        />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1 },
});
