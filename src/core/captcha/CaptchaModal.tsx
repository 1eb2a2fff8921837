/*
 * Shows a captcha page in a web view inside a transparent modal. The hook owns the visibility, the
 * loading state and the handle behind the ref, and it reads the messages that the page sends. This
 * component builds the page from a template and covers it with a spinner while it loads.
 */
import { type ReactElement, type Ref, useMemo } from 'react';
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { getWebUserAgent } from '@/core/environment/userAgents';
import { buildEnvironment } from '@/platform/environment';
import { WebView } from '@/platform/web-view';
import { getTemplate, type CaptchaPageOptions } from './getTemplate';
import { type CaptchaEvents, type CaptchaHandle, useCaptchaPage } from './useCaptchaPage';

/**
 * The site key can't be passed in, because it comes from the build environment. The event
 * callbacks go on to the hook.
 */
interface CaptchaModalProps extends CaptchaEvents, Partial<Omit<CaptchaPageOptions, 'siteKey'>> {
  ref?: Ref<CaptchaHandle>;
  /** The page is built in the app and loaded under this URL. */
  baseUrl: string;
  headerComponent?: ReactElement;
}

/** Checks that the customer is human. Most customers only see a short wait. */
export function CaptchaModal({
  ref,
  size = 'normal',
  theme = 'light',
  lang = 'en',
  baseUrl,
  headerComponent,
  ...events
}: CaptchaModalProps) {
  const { visible, loading, webView, close, onMessage } = useCaptchaPage(ref, size === 'invisible', events);
  const { top } = useSafeAreaInsets();
  // Keeps the same source object between renders, such as when loading ends, so the web view isn't
  // handed a new page.
  const source = useMemo(() => {
    const html = getTemplate({ siteKey: buildEnvironment.captchaSiteKey, size, theme, lang });
    return { html, baseUrl };
  }, [size, theme, lang, baseUrl]);

  // Only loads of the type "other" may start, so a tapped link or a submitted form can't replace
  // the captcha.
  return (
    <Modal aria-label="Security check" transparent visible={visible} onRequestClose={close}>
      {headerComponent}
      <WebView
        ref={webView}
        source={source}
        userAgent={getWebUserAgent()}
        title="Security check"
        testID="captcha"
        style={[styles.page, { marginTop: top }]}
        onMessage={onMessage}
        onShouldStartLoadWithRequest={({ navigationType }) => navigationType === 'other'}
        onNavigationStateChange={() => {
          // Stops navigation only after loading has ended. Stopping earlier would cancel the
          // captcha page itself.
          if (!loading) webView.current?.stopLoading();
        }}
      />
      {loading && (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={colors.orange2} />
        </View>
      )}
    </Modal>
  );
}

/**
 * The page's background is translucent, so the app stays visible behind it. The spinner lies over
 * the page without taking up space.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
