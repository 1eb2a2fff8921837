/*
 * Follows the older registration page through the messages of an injected script and works out
 * from them how the visit ended. `onMessage` remembers whether a form was submitted and whether
 * the sign-in page was visited. Arriving at the home page then either closes the screen or, if a
 * cookie confirms it, completes the sign-in through `finish`.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { SitePage } from '@/components/kv-mobile-components/web-view/SitePage';
import { getManagerCookies } from '@/core/cookies/webViewCookies';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { RootRoutes } from '@/navigation/routes';
import { reportRegistration } from '../../state/reportSignIn';
import { isOnWebSite, useWebSignIn } from './useWebSignIn';

/** The page sends no messages to the app, so this script reports where it navigates. */
const navigationReporter = `(() => {
  const report = (eventName) => {
    const { href, pathname } = location;
    window.ReactNativeWebView.postMessage(JSON.stringify({ href, pathname, eventName }));
  };
  for (const [name, eventName] of [['pushState', 'push'], ['replaceState', 'replace']]) {
    const change = history[name];
    history[name] = function (...args) {
      const result = change.apply(this, args);
      report(eventName);
      return result;
    };
  }
  window.addEventListener('popstate', () => report('pop'));
  window.addEventListener('submit', () => report('submit'));
})(); true;`;

/**
 * Has to match what the injected script posts, because the parsed message is cast to this type
 * without a check.
 */
interface PageEvent {
  href: string;
  pathname?: string;
  eventName: 'push' | 'replace' | 'pop' | 'submit';
}

/** The web site's older page to create an account. It opens the home page when the account is created. */
export function SignUpWebView({
  navigation,
  route: { params },
}: StackScreenProps<RootRoutes, 'SignUpModal'>) {
  // Kept in the app because a full page load would wipe variables of the script. A ref is enough,
  // as nothing on screen depends on these flags.
  const page = useRef({ isSubmitted: false, hasSignedIn: false });
  const finish = useWebSignIn({
    route: 'SignUpModal',
    params,
    onSuccess: () => reportRegistration(params ?? {}),
  });

  const saveCookiesAndCloseModal = async () => {
    const { redirect_url: redirect } = await getManagerCookies(ServiceModuleBridge.kvUrl);
    // The cookie must point to the home page, otherwise the modal stays open. A customer who went
    // through the sign-in page counts as an existing one, so `finish(false)` skips the welcome
    // screen.
    if (redirect?.value === '/') await finish(!page.current.hasSignedIn);
  };

  const onMessage = (data: string) => {
    let event: PageEvent;
    try {
      event = JSON.parse(data) as PageEvent;
    } catch (error) {
      // A message that isn't JSON is reported and dropped, and the flags stay as they were.
      notifyAboutError(error);
      return;
    }
    const { eventName, href, pathname = '' } = event;
    if (pathname.toLowerCase() === '/signin') page.current.hasSignedIn = true;
    if (eventName === 'submit') page.current.isSubmitted = true;
    // A push is judged by its path, a replace by its full address. So a push to `/?a=1` counts as
    // home, but a replace to it doesn't, because `href` includes the query.
    const isHome =
      (eventName === 'push' && pathname === '/') ||
      (eventName === 'replace' && href === `${ServiceModuleBridge.kvUrl}/`);
    if (!isHome) return;
    // A push to the home page without a submitted form means that the customer left without
    // registering, so the screen just closes. A replace goes on to the cookie check even without a
    // submit.
    if (eventName === 'push' && !page.current.isSubmitted) navigation.goBack();
    else saveCookiesAndCloseModal().catch(notifyAboutError);
  };

  return (
    <SitePage
      uri={URLBuilderNew.getSignUp()}
      onClose={navigation.goBack}
      injectedJavaScriptBeforeContentLoaded={navigationReporter}
      onMessage={({ nativeEvent }) => {
        if (isOnWebSite(nativeEvent.url)) onMessage(nativeEvent.data);
      }}
    />
  );
}
