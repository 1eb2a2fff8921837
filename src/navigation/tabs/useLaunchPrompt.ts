import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { IS_LOGGED_IN_KEY, STORAGE_KEYS, USER_TYPE } from '@/core/constants';
import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { getAppVersion } from '@/core/environment/appVersion';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getItem, setItem } from '@/core/storage/storage';
import { deviceAppVersion } from '@/platform/app-info';
import { resetRewardsPromptShownDate, shouldShowRewardsPrompt } from '@/features/rewards/state/rewardsPrompt';

const DELAY_MS = 1000;

const isFirstLaunch = async () =>
  (await ServiceModuleBridge.isFreshAppInstalled()) && !(await getItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY));

async function isGuest() {
  const isLoggedIn = await ServiceModuleBridge.getFromKeyStore(IS_LOGGED_IN_KEY);
  if (isLoggedIn) return isLoggedIn === 'false';
  const { userType } = parseCookieString((await readCookies()).text);
  return Number(userType) === USER_TYPE.GUEST;
}

async function choosePrompt(): Promise<'FirstTime' | 'SignInSignUpRewards' | undefined> {
  if (await isFirstLaunch()) return 'FirstTime';
  // This call also stores the date of the last invitation. So it comes first, even if the customer is signed in.
  const isDue = await shouldShowRewardsPrompt();
  return isDue && (await isGuest()) ? 'SignInSignUpRewards' : undefined;
}

/**
 * Shortly after the start, welcomes a new customer or invites a guest to join the rewards. It doesn't interrupt a customer
 * who has already opened a screen above the tabs, such as the search. Then the customer never sees the welcome, and the
 * invitation comes at the next start.
 */
export function useLaunchPrompt(): void {
  const navigation = useNavigation();

  const open = useEffectEvent((prompt: 'FirstTime' | 'SignInSignUpRewards') => {
    navigation.navigate(prompt);
    void setItem(STORAGE_KEYS.APP_LAST_VERSION, deviceAppVersion || getAppVersion());
    if (prompt !== 'FirstTime') return;
    void setItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY, 'true');
    void resetRewardsPromptShownDate();
  });

  useEffect(() => {
    // The tabs may be replaced at any moment, for example by the "update" screen. Then the prompt must not count as shown.
    let isMounted = true;
    const timer = setTimeout(async () => {
      if (!navigation.isFocused()) return setItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY, 'true');
      const prompt = await choosePrompt();
      if (prompt && isMounted) open(prompt);
    }, DELAY_MS);
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, [navigation]);
}
