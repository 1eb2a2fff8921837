/*
 * Lets the customer pick one of the rewards accounts that a search found and carries the choice to
 * the account form. The first results and the search itself arrive as route parameters and go to
 * `useCustomerMatches`, which supplies the matches, the selection and the properties of the list.
 * The kind of lookup is reported when the screen opens, and again with the choice on Continue.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { trackEvent } from '@/analytics';
import { Button, Text } from '@/design-system';
import { CustomerMatches } from '@/features/rewards/components/customer-matches/CustomerMatches';
import { SupportNumberLink } from '@/features/rewards/components/customerService';
import { useCustomerMatches } from '@/features/rewards/state/useCustomerMatches';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';
import { signInPage } from '../../state/reportSignIn';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { StepTitle } from './StepScreen';

/** Lets the customer select their rewards account from the search results. */
export function ChooseRewardsIDScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'ChooseRewardsIDScreen'>) {
  // Takes the search data out, so that the `params` passed on to `CreateAccountScreen` hold only
  // what the later steps carry along.
  const { firstBatch, lookupPayload, ...params } = route.params;
  const { loginFlow } = params;
  const { bottom } = useSafeAreaInsets();
  const { matches, selected, list } = useCustomerMatches({ firstBatch, lookupPayload });

  // Three matches give "1 to many", a single one "1 to 1". `zipMail` holds either a zip code or an
  // email, and the `@` tells them apart.
  const loyaltyCustLookup = matches.length > 1 ? '1 to many' : '1 to 1';
  // The names of the fields used for the search, never their values.
  const loyaltyCustLookupType = `Last Name + Phone Number + ${lookupPayload.zipMail.includes('@') ? 'Email' : 'Zip'}`;
  // Depends on the labels, not on the matches, so growing from 3 to 6 results sends nothing new,
  // while going from 1 to 2 changes the label and reports again. Without a login flow nothing is
  // sent.
  useEffect(() => {
    if (!loginFlow) return;
    const customLinkName = 'Login Flow ID Lookup';
    trackEvent(
      'loyaltyCustLookup',
      { customLinkName, loyaltyCustLookup, loyaltyCustLookupType, loginFlow, ...signInPage },
      false,
    );
  }, [loyaltyCustLookup, loyaltyCustLookupType, loginFlow]);

  const choose = () => {
    // The button stays enabled with nothing selected, so this check stops both the event and the
    // navigation.
    if (!selected) return;
    trackEvent(
      'loyaltyLookupChooseAccount',
      {
        customLinkName: 'kv:Loyalty choose account',
        loyaltyCustLookup,
        loyaltyCustLookupType,
        loginFlow,
        ...signInPage,
      },
      false,
    );
    // The spread comes first, so the chosen IDs replace any already in the parameters.
    // `rewardsSource` decides where going back from `CreateAccountScreen` leads: to the search
    // form, not to this list.
    navigation.navigate('CreateAccountScreen', {
      ...params,
      rewardsID: selected.rewardsId,
      rewardsLinkingId: selected.rewardsLinkingId,
      rewardsSource: 'LookupMyIDScreen',
    });
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <StreamlinedHeader navigation={navigation} />
      <View style={styles.list}>
        <CustomerMatches {...list}>
          <StepTitle>Link Your Rewards Account to Your Online Account</StepTitle>
          <Text size="087">
            We found the following Kestrova Rewards ID based on your search criteria. If you have any
            questions or concerns about the results below, please call customer care at <SupportNumberLink />.
          </Text>
        </CustomerMatches>
      </View>
      <Button onPress={choose} style={styles.button} attributes={{ testID: 'cta-continue-button' }}>
        Continue
      </Button>
    </View>
  );
}

/**
 * The list takes the free height, which keeps the button at the bottom however many matches there
 * are.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, gap: 16, padding: 16 },
  list: { flex: 1 },
  button: { marginBottom: 16 },
});
