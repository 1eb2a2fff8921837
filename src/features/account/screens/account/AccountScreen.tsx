/*
 * Shows the account tab's first page for guests and signed-in customers, and keeps it covered
 * while that is still unknown. The visitor state from the store chooses the blocks: a guest gets
 * the carousel and login buttons, and both known states get the links, web links and cards. One
 * greeting text feeds the sticky header and the `Greeting` row. `navigation` is handed down to the
 * children that open other screens.
 */
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '@/analytics';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { colors } from '@/components/kv-mobile-components';
import { ScrollScreen } from '@/components/kv-mobile-components/sticky-header/ScrollScreen';
import { Caption } from '@/components/kv-mobile-components/typography';
import { getStandaloneLinkingEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS, USER_TYPE } from '@/core/constants';
import { getAppVersion } from '@/core/environment/appVersion';
import { customerInfoSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { useRerenderOnReturn } from '@/core/useRerenderOnReturn';
import { LinkRewardsCard } from '@/features/rewards/components/link-rewards/LinkRewardsCard';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { AccountLinks } from '../../components/AccountLinks';
import { AccountWeblinks } from '../../components/AccountWeblinks';
import { AccountCards } from './AccountCards';
import { AccountCarousel } from './AccountCarousel';
import { getGreeting } from './getGreetingMessage';
import { Greeting } from './Greeting';
import { LoginButtons } from './LoginButtons';

type AccountScreenProps = InnerScreenProps<AccountRoutes, 'Account'>;

const AppInfo = () => (
  <View style={styles.version}>
    <Caption color={colors.gray5}>{`Version ${getAppVersion()}`}</Caption>
  </View>
);

/** The first screen of the account tab. */
export function AccountScreen({ navigation }: AccountScreenProps) {
  // Three values are told apart below: 'unknown', 'guest' and 'signedIn'. While it is 'unknown',
  // the page is covered and shows neither the guest blocks nor the links.
  const visitor = useAppSelector(visitorSelector);
  const { firstName, userType } = useAppSelector(customerInfoSelector);
  const canLinkRewards = useAppSelector(getStandaloneLinkingEnabled);
  // Signing out or loading the profile covers the page, so it can't be used while the customer's
  // data is changing.
  const isBusy = useIsLoading(LOADING_TAGS.SIGN_OUT, LOADING_TAGS.GET_PROFILE_DETAILS);
  useCurrentScreenOnReturn(SCREENS.Account, true);

  // False for 'unknown' as well as for 'guest', so use `visitor` itself where these two must
  // differ.
  const isSignedIn = visitor === 'signedIn';
  useRerenderOnReturn();
  // Read from the clock on every render. A page left at 11:59 and opened again at 12:00 needs a
  // new render to change from "Morning" to "Afternoon".
  const greeting = getGreeting(firstName);

  return (
    <ScrollScreen
      header={{ headerTitle: `Good ${greeting}` }}
      isCovered={isBusy || visitor === 'unknown'}
      contentContainerStyle={styles.content}
    >
      <Greeting title={greeting} authorized={isSignedIn} navigation={navigation} />
      {visitor === 'guest' && (
        <>
          <AccountCarousel />
          <LoginButtons />
        </>
      )}
      {canLinkRewards && Number(userType) === USER_TYPE.TARNEX_USER && <LinkRewardsCard placement="bottom" />}
      {visitor !== 'unknown' && (
        <>
          <AccountLinks authorized={isSignedIn} navigation={navigation} />
          <AccountWeblinks />
          <AccountCards />
        </>
      )}
      <AppInfo />
    </ScrollScreen>
  );
}

/**
 * `flexGrow` stretches short content to the full height, and `marginTop: 'auto'` then pushes the
 * version to the bottom.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  version: { alignItems: 'center', marginTop: 'auto', padding: 16, backgroundColor: colors.gray1 },
});
