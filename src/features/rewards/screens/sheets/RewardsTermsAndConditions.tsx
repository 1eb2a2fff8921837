/*
 * Announces the changed terms and records that the customer has seen them. Opening the screen
 * reports a screen view; the links to the rules and to the phone leave the alert as it is. "Okay"
 * alone acknowledges it, on the server and in the store, and then goes back. The figures and dates
 * are fixed text, so they have to be kept in step with each other by hand.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KestrovaWordmark } from '@/components/kv-mobile-components/icons/KestrovaWordmark';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import {
  PUBLIC_DOMAIN,
  REWARDS_PROGRAM_RULES_URL,
  SUPPORT_PHONE_NUMBER,
  UPDATE_CUSTOMER_INFO,
} from '@/core/constants';
import { formatPhoneNumber, toPhoneDigits } from '@/core/formatters';
import { useAppDispatch } from '@/core/store/hooks';
import { Button, Link } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { leaveScreen } from '@/navigation/leaveScreen';
import { acknowledgeAlert } from '../../api/rewardsAccountApi';
import { openPhone } from '../../components/customerService';
import { KVUnorderedList } from '../../components/KVUnorderedList';

/**
 * Each entry becomes one item of the list. The totals are written out, not calculated: 1 credit
 * plus 2 extra makes 3, and 2 plus 2 makes 4, so a new bonus means changing both numbers in a
 * sentence.
 */
const changes = [
  'If you had 0 credits, your account will not be impacted.',
  'If you had 1 credit, we’ll give you 2 extra credits, for a total of 3 credits on your account.',
  'If you had 2 credits, we’ll give you 2 extra credits, for a total of 4 credits on your account',
  'You’ll keep all your Rewards.',
  'Credits will continue to expire 365 days after purchase.',
  'Rewards will continue to expire 90 days after being issued.',
];
/**
 * Worked out once for the module. The text and the dialled number both put the country code 1 in
 * front of these digits, so the two stay the same.
 */
const phoneDigits = toPhoneDigits(SUPPORT_PHONE_NUMBER);

/** Shows the new terms of the rewards programme. Only "Okay" closes the screen. */
export function RewardsTermsAndConditions({
  navigation,
}: StackScreenProps<RootRoutes, 'RewardsTermsAndConditions'>) {
  // Added to the padding of 16 at the end of the content, so that "Okay" can be scrolled clear of
  // the system's bar at the bottom.
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // Runs on mount only. `void` drops the result, since React would take a returned value for a
  // cleanup function.
  useEffect(() => void trackScreen(SCREENS.RewardsTermsAndConditions), []);

  // The steps run inside `leaveScreen`, as in `AddRewardsBottomSheet`, because they end with
  // leaving this screen.
  const confirm = () =>
    leaveScreen(navigation, () => {
      // Not awaited, so the screen closes without waiting for the answer, and a slow connection
      // doesn't hold the customer up.
      void acknowledgeAlert('TC');
      // Sends an empty list of alerts to the store at once, so that the app needn't reload the
      // customer's data to learn that the alert has been dealt with.
      dispatch({ type: UPDATE_CUSTOMER_INFO, payload: { loyaltyAccountAlerts: [] } });
      navigation.goBack();
      trackEvent('RewardsAcknowledge');
    });
  // Reading the rules doesn't count as agreeing: nothing is acknowledged, and the customer still
  // has to press "Okay".
  const openRules = () => openInAppBrowser({ url: REWARDS_PROGRAM_RULES_URL, navigation });

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
      <View style={styles.header}>
        <KestrovaWordmark />
      </View>
      <Title size={4} role="heading" style={styles.centred}>
        More value, more Rewards
      </Title>
      <Title size={5} style={styles.centred}>
        Earn a $20 Reward after 5 purchases of $20 or more
      </Title>
      <Body>
        Now you can earn a bigger Reward. Starting May 6, 2025, the Kestrova Rewards program in your area will
        change to <Body bold>5 purchases of $20 or more earning a $20 Reward.</Body>
        {'\n'}Here’s how your account will be affected starting May 6, 2025{'\n'}
      </Body>
      <KVUnorderedList items={changes} />
      <Body>
        {'\n\n'}You’ll still enjoy the other benefits of being an Kestrova Rewards member including exclusive
        and personalized offers, a faster and easier checkout on {PUBLIC_DOMAIN}, access to your digital
        receipts and warranty details in your online account, and more.{'\n\n'}Please read the Terms and
        Conditions at{' '}
        <Link size="small" onPress={openRules}>
          {PUBLIC_DOMAIN}/rewards/terms
        </Link>{' '}
        for full program details. If you have any additional questions, call Kestrova Rewards Customer Service
        at{' '}
        <Link size="small" onPress={() => void openPhone(`1${phoneDigits}`)}>
          1-{formatPhoneNumber(phoneDigits)}
        </Link>
        .
      </Body>
      <Button size="large" onPress={confirm} style={styles.button}>
        Okay
      </Button>
    </ScrollView>
  );
}

/**
 * `header` cancels the content's side padding of 16 with its margin of -16, so that its bottom
 * border spans the full width.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  header: {
    alignItems: 'center',
    marginHorizontal: -16,
    marginBottom: 16,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray2,
  },
  centred: { marginBottom: 8, textAlign: 'center' },
  button: { marginTop: 24 },
});
