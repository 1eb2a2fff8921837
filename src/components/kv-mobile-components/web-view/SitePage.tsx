import { type ComponentProps, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { prepareWebViewCookies, readCookies, setWebViewCookies } from '@/core/cookies/cookies';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import { ModalStatusBar } from '../modal/ModalStatusBar';
import { ModalToolbar } from '../modal/ModalToolbar';
import { WebPage } from './WebPage';

async function shareSession(): Promise<string> {
  await setWebViewCookies();
  return prepareWebViewCookies((await readCookies()).text);
}

interface SitePageProps extends Omit<ComponentProps<typeof WebPage>, 'source' | 'style'> {
  /** On the retailer's web site: the session goes nowhere else. Without one there is no page. */
  uri: string;
  onClose: () => void;
  closeLabel?: string;
}

/** A page of the retailer's web site, above everything else. It knows the customer: it shares the app's session. */
export function SitePage({ uri, onClose, closeLabel, ...page }: SitePageProps) {
  const { bottom } = useSafeAreaInsets();
  const [cookies, setCookies] = useState<string>();
  useEffect(() => {
    shareSession().then(setCookies, (error: unknown) => {
      notifyAboutError(error);
      setCookies(''); // the web site still shows the page
    });
  }, []);

  return (
    <View style={styles.screen}>
      <ModalStatusBar />
      <ModalToolbar
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel={closeLabel}
        onBack={onClose}
      />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={20}
        style={[styles.page, { paddingBottom: bottom || 16 }]}
      >
        {!!uri && cookies !== undefined && (
          <WebPage {...page} source={{ uri, headers: cookies ? { Cookie: cookies } : undefined }} />
        )}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1 },
});
