/*
 * Opens the web page that handles both sign-in and registration, and waits for it to post one of
 * two plain text messages. The message decides whether `finish` treats the customer as new, which
 * in turn selects the welcome screen and the analytics.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { createWebViewScreenInfo } from '@/analytics/screens/screenInfos';
import { SitePage } from '@/components/kv-mobile-components/web-view/SitePage';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import type { RootRoutes } from '@/navigation/routes';
import {
  reportAppsFlyerLogin,
  reportAppsFlyerRegistration,
  reportScreenView,
} from '../../state/reportSignIn';
import { isOnWebSite, useWebSignIn } from './useWebSignIn';

/** The web site's page to sign in or create an account. */
export function StreamlinedLoginModal({
  navigation,
  route: { params },
}: StackScreenProps<RootRoutes, 'StreamlinedLoginModal'>) {
  // Adds the query with `?`, so the address from the builder must not have one already.
  const uri = `${URLBuilderNew.getNewSignIn()}?mobileAppStreamlinedFlowEnabled=true`;
  const finish = useWebSignIn({
    route: 'StreamlinedLoginModal',
    params,
    // The reported screen is built from the address; `screenInfoType` only decides whether a
    // screen view is sent.
    onSuccess: (identity, isNewAccount) => {
      if (params?.analyticsLinkName && params.screenInfoType)
        reportScreenView(createWebViewScreenInfo(uri), params, isNewAccount);
      if (isNewAccount) reportAppsFlyerRegistration();
      else reportAppsFlyerLogin(identity);
    },
  });
  return (
    <SitePage
      uri={uri}
      onClose={navigation.goBack}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (!isOnWebSite(url)) return;
        // The text must match exactly, and other messages are ignored. Without an argument,
        // `finish` assumes an existing account.
        if (data === 'signInSuccess') void finish();
        if (data === 'createAccountSuccess') void finish(true);
      }}
    />
  );
}
