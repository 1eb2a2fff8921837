/*
 * Shows a signed-in member the pending notices about the rewards programme. One effect opens the
 * terms screen for a "TC" alert, and the other opens a dialog for the alert type that the
 * configuration names. If the configuration names "TC" itself, the first effect stands back and
 * leaves it to the dialog. Both confirm the sign-in from the key store before they show anything.
 */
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

/**
 * Reads the store at the moment of the call, so callbacks and effects get the current type and not
 * that of an earlier render.
 */
const getPilotType = () => getState().globalConfig.pilotChangeAlertType;

/** A reload of the profile must not open a second alert. */
let isAlertOpen = false;

function showSixtyDayAlert(navigation: Navigation): void {
  // The sign-in check is asynchronous, so two runs of the effect can both arrive here. The flag is
  // set before anything is awaited, which lets only the first one through.
  if (isAlertOpen) return;
  isAlertOpen = true;
  // Clears the flag without acknowledging the alert, so its status isn't changed here and a later
  // reload of the profile can show the dialog again.
  const learnMore = () => {
    isAlertOpen = false;
    navigation.navigate('WebViewModal', { source: { uri: `${ServiceModuleBridge.kvUrl}/lp/faster` } });
  };
  const confirm = async () => {
    const alertType = getPilotType();
    // Until this has arrived, a reloaded profile would open the alert again.
    if (alertType) await acknowledgeAlert(alertType);
    isAlertOpen = false;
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

/**
 * A missing list of alerts means that none is due.
 */
const isDue = (alerts: CustomerInfo['loyaltyAccountAlerts'], type: string) =>
  !!alerts?.some(({ alertType, status }) => alertType === type && status === 'PROMPT');

/**
 * The key store holds text, so only the exact string "true" counts as signed in.
 */
const isSignedIn = async () => (await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY)) === 'true';

/** Tells a member about changes to the rewards programme until they confirm them. */
export function useShowNewRewardsProgram(): void {
  const navigation = useNavigation();
  const { customerID, loyaltyAccountAlerts } = useAppSelector(customerInfoSelector);
  const pilotType = useAppSelector(({ globalConfig }) => globalConfig.pilotChangeAlertType);

  useEffect(() => {
    if (!customerID || !isDue(loyaltyAccountAlerts, 'TC') || getPilotType() === 'TC') return;
    void isSignedIn().then((signedIn) => signedIn && navigation.navigate('RewardsTermsAndConditions'));
  }, [customerID, loyaltyAccountAlerts, navigation]);

  // The configuration may load after the customer.
  useEffect(() => {
    if (!customerID || !pilotType || !isDue(loyaltyAccountAlerts, pilotType)) return;
    void isSignedIn().then((signedIn) => signedIn && showSixtyDayAlert(navigation));
  }, [customerID, loyaltyAccountAlerts, pilotType, navigation]);
}
