/*
 * Watches the addresses that the older sign-in page opens to learn when the customer is signed in.
 * One address proves it at once; any other on the web site leads to a look at the stored login
 * flag. Both ways end in `finish`, which loads the customer and then reports the sign-in.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { SitePage } from '@/components/kv-mobile-components/web-view/SitePage';
import { IS_LOGGED_IN_KEY } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { RootRoutes } from '@/navigation/routes';
import { reportAppsFlyerLogin, reportScreenView } from '../../state/reportSignIn';
import { isOnWebSite, useWebSignIn } from './useWebSignIn';

/** The web site's older page to sign in. It opens another page when the customer is signed in. */
export function SignInWebView({
  navigation,
  route: { params },
}: StackScreenProps<RootRoutes, 'SignInModal'>) {
  const finish = useWebSignIn({
    route: 'SignInModal',
    params,
    onSuccess: (identity) => {
      // The screen view needs both parameters, but the AppsFlyer login is reported without them
      // too.
      if (params?.analyticsLinkName && params.screenInfoType)
        reportScreenView(params.screenInfoType, params, false);
      reportAppsFlyerLogin(identity);
    },
  });
  const checkIfLoggedIn = async () => {
    // The key store holds text, so the flag is compared with the word and not with a boolean.
    if ((await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)) === 'true') await finish();
  };
  return (
    <SitePage
      uri={URLBuilderNew.getSignIn()}
      onClose={navigation.goBack}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url === `${ServiceModuleBridge.kvUrl}/checkRewardAccount`) void finish();
        else if (isOnWebSite(url)) void checkIfLoggedIn();
        // The handler only observes: each request goes ahead.
        return true;
      }}
    />
  );
}
