import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { IS_LOGGED_IN_KEY } from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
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
  const confirm = () => {
    isAsking = false;
    const alertType = getPilotType();
    if (alertType) acknowledgeAlert(alertType);
  };
  showAlert(
    'Kestrova Rewards Program Update',
    'Starting May 6, 2025, the Kestrova Rewards program will change to earn $20 Reward after 5 purchases of $20 or more. Please click Learn More for details.',
    [
      { text: 'Learn more', onPress: learnMore },
      { text: 'Okay', onPress: confirm },
    ],
  );
}

/** Shows a member what has changed in the rewards programme, until they have confirmed it. */
export function useShowNewRewardsProgram(): void {
  const navigation = useNavigation();
  const { customerID, loyaltyAccountAlerts } = useAppSelector(customerInfoSelector);

  useEffect(() => {
    const show = async () => {
      const isSignedIn = (await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)) === 'true';
      if (!isSignedIn || !customerID) return;
      for (const { alertType, status } of loyaltyAccountAlerts ?? []) {
        if (status !== 'PROMPT') continue;
        if (alertType === getPilotType()) showSixtyDayAlert(navigation);
        else if (alertType === 'TC') navigation.navigate('RewardsTermsAndConditions');
      }
    };
    void show();
  }, [customerID, loyaltyAccountAlerts, navigation]);
}
