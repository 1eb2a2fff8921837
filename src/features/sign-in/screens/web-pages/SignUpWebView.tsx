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

/** The page says nothing to the app, so this tells where it goes. */
const watchPage = `(() => {
  const tell = (eventName) => {
    const { href, pathname } = location;
    window.ReactNativeWebView.postMessage(JSON.stringify({ href, pathname, eventName }));
  };
  for (const [name, eventName] of [['pushState', 'push'], ['replaceState', 'replace']]) {
    const change = history[name];
    history[name] = function (...args) {
      const result = change.apply(this, args);
      tell(eventName);
      return result;
    };
  }
  window.addEventListener('popstate', () => tell('pop'));
  window.addEventListener('submit', () => tell('submit'));
})(); true;`;

interface PageEvent {
  href: string;
  pathname?: string;
  eventName: 'push' | 'replace' | 'pop' | 'submit';
}

/** The older page for opening an account. It goes to the start of the web site when it has. */
export function SignUpWebView({
  navigation,
  route: { params },
}: StackScreenProps<RootRoutes, 'SignUpModal'>) {
  const page = useRef({ isSubmitted: false, hasSignedIn: false });
  const finish = useWebSignIn({
    route: 'SignUpModal',
    params,
    onSuccess: () => reportRegistration(params ?? {}),
  });

  const saveCookiesAndCloseModal = async () => {
    const { redirect_url: redirect } = await getManagerCookies(ServiceModuleBridge.kvUrl);
    if (redirect?.value === '/') await finish(!page.current.hasSignedIn);
  };

  const onMessage = (data: string) => {
    let event: PageEvent;
    try {
      event = JSON.parse(data) as PageEvent;
    } catch (error) {
      notifyAboutError(error);
      return;
    }
    const { eventName, href, pathname = '' } = event;
    if (pathname.toLowerCase() === '/signin') page.current.hasSignedIn = true;
    if (eventName === 'submit') page.current.isSubmitted = true;
    const isHome =
      (eventName === 'push' && pathname === '/') ||
      (eventName === 'replace' && href === `${ServiceModuleBridge.kvUrl}/`);
    if (!isHome) return;
    if (eventName === 'push' && !page.current.isSubmitted) navigation.goBack();
    else saveCookiesAndCloseModal().catch(notifyAboutError);
  };

  return (
    <SitePage
      uri={URLBuilderNew.getSignUp()}
      onClose={navigation.goBack}
      injectedJavaScriptBeforeContentLoaded={watchPage}
      onMessage={({ nativeEvent }) => {
        if (isOnWebSite(nativeEvent.url)) onMessage(nativeEvent.data);
      }}
    />
  );
}
