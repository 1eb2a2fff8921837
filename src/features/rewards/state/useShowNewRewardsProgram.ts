import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { IS_LOGGED_IN_KEY } from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { CustomerInfo } from '@/core/session/accountMappers';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { showAlert } from '@/platform/alert';
import { acknowledgeAlert } from '../api/rewardsAccountApi';

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>;

const getPilotType = () => getState().globalConfig.pilotChangeAlertType;

let isAsking = false;

/** The profile may be read again while the customer still reads this. */
function showSixtyDayAlert(navigation: Navigation): void {
  if (isAsking) return;
  isAsking = true;
  const learnMore = () => {
    isAsking = false;
    navigation.navigate('WebViewModal', { source: { uri: `${ServiceModuleBridge.kvUrl}/lp/faster` } });
  };
  const confirm = async () => {
    const alertType = getPilotType();
    // Until then the profile says that the customer is still to be asked.
    if (alertType) await acknowledgeAlert(alertType);
    isAsking = false;
  };
  showAlert(
    'Kestrova Rewards Program Update',
    'Starting May 6, 2025, the Kestrova Rewards program will change to earn $20 Reward after 5 purchases of $20 or more. Please click Learn More for details.',
    [
      { text: 'Learn more', onPress: learnMore },
      { text: 'Okay', onPress: () => void confirm() },
    ],
  );
}

const isDue = (alerts: CustomerInfo['loyaltyAccountAlerts'], type: string) =>
  !!alerts?.some(({ alertType, status }) => alertType === type && status === 'PROMPT');

const isSignedIn = async () => (await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)) === 'true';

/** Shows a member what has changed in the rewards programme, until they have confirmed it. */
export function useShowNewRewardsProgram(): void {
  const navigation = useNavigation();
  const { customerID, loyaltyAccountAlerts } = useAppSelector(customerInfoSelector);
  const pilotType = useAppSelector(({ globalConfig }) => globalConfig.pilotChangeAlertType);

  useEffect(() => {
    if (!customerID || !isDue(loyaltyAccountAlerts, 'TC') || getPilotType() === 'TC') return;
    void isSignedIn().then((is) => is && navigation.navigate('RewardsTermsAndConditions'));
  }, [customerID, loyaltyAccountAlerts, navigation]);

  // The configuration may come later than the customer.
  useEffect(() => {
    if (!customerID || !pilotType || !isDue(loyaltyAccountAlerts, pilotType)) return;
    void isSignedIn().then((is) => is && showSixtyDayAlert(navigation));
  }, [customerID, loyaltyAccountAlerts, pilotType, navigation]);
}
