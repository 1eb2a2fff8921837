import type { StackScreenProps } from '@react-navigation/stack';
import { SitePage } from '@/components/kv-mobile-components/web-view/SitePage';
import { IS_LOGGED_IN_KEY } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { RootRoutes } from '@/navigation/routes';
import { reportIdentity, reportView } from '../../state/reportSignIn';
import { isOnWebSite, useWebSignIn } from './useWebSignIn';

/** The older page for signing in. It goes on to another one when it has. */
export function SignInWebView({
  navigation,
  route: { params },
}: StackScreenProps<RootRoutes, 'SignInModal'>) {
  const finish = useWebSignIn({
    route: 'SignInModal',
    params,
    onSuccess: (identity) => {
      if (params?.analyticsLinkName && params.screenInfoType)
        reportView(params.screenInfoType, params, false);
      reportIdentity(identity);
    },
  });
  const checkIfLoggedIn = async () => {
    if ((await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)) === 'true') await finish();
  };
  return (
    <SitePage
      uri={URLBuilderNew.getSignIn()}
      onClose={navigation.goBack}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url === `${ServiceModuleBridge.kvUrl}/checkRewardAccount`) void finish();
        else if (isOnWebSite(url)) void checkIfLoggedIn();
        return true;
      }}
    />
  );
}
