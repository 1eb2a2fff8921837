import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { showOneTrustConsent, useOneTrustEnabledForRegion } from '@/analytics/consent/oneTrustConsent';
import { colors } from '@/components/kv-mobile-components';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { FAQ_URL, TERMS_AND_CONDITIONS_URL } from '@/core/constants';
import { ACCOUNT_WEBLINKS } from '../state/accountTexts';
import { showAlert } from '@/platform/alert';
import { openSettings } from '@/platform/links';
import { AccountLink } from './AccountLink';

const explainSettings = () =>
  showAlert(
    'Kestrova',
    'Kestrova app settings can be modified from your iPhone Settings application. Select Settings > Kestrova to make changes.',
  );

/** Links to pages of the web site, the phone's settings and the privacy settings. */
export function AccountWeblinks() {
  const navigation = useNavigation();
  const isConsentAsked = useOneTrustEnabledForRegion();
  const actions = {
    [ACCOUNT_WEBLINKS.FAQ]: () => openInAppBrowser({ url: FAQ_URL, navigation }),
    [ACCOUNT_WEBLINKS.TC]: () => openInAppBrowser({ url: TERMS_AND_CONDITIONS_URL, navigation }),
    [ACCOUNT_WEBLINKS.APP_SETTINGS]: () => void openSettings().catch(explainSettings),
  };
  return (
    <View style={styles.block}>
      {Object.values(ACCOUNT_WEBLINKS).map((title) => (
        <AccountLink key={title} weblink title={title} onPress={actions[title]} />
      ))}
      {isConsentAsked && <AccountLink title="Privacy Settings" onPress={showOneTrustConsent} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { borderBottomWidth: 1, borderBottomColor: colors.gray2 } });
