import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { REQUEST_FAILED, SUPPORT_PHONE_NUMBER } from '@/core/constants';
import { Button, Text } from '@/design-system';
import { SupportNumberLink } from '@/features/rewards/components/customerService';
import { LookUpMyIDSchema } from '@/features/rewards/state/lookUpMyIDSchema';
import { useSearchRewards } from '@/features/rewards/state/useSearchRewards';
import { leaveScreen } from '@/navigation/leaveScreen';
import { FailureBanner } from '../../components/FailureBanner';
import { LookupFields } from '../../components/LookupFields';
import { useSchemaForm } from '../../components/useSchemaForm';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { StepScreen } from './StepScreen';
import { withoutRewards } from './useCreateLinkedAccount';

const NOT_FOUND =
  'We did not find your Rewards account. Please refine your search or call customer service at';

/** Searches for the customer's rewards account without its id. */
export function LookupMyIDScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'LookupMyIDScreen'>) {
  const params = withoutRewards(route.params);
  const { isLoading, failure, searchRewards, clearFailure } = useSearchRewards();
  const [runOne] = useOneAtATime();
  const form = useSchemaForm(LookUpMyIDSchema, { lastName: '', phoneNumber: '', zipMail: '' });
  const { isValid } = form.formState;

  const submit = form.handleSubmit((lookupPayload) =>
    runOne(async () => {
      const firstBatch = await searchRewards(lookupPayload);
      if (!firstBatch) return;
      leaveScreen(navigation, () =>
        navigation.navigate('ChooseRewardsIDScreen', { ...params, lookupPayload, firstBatch }),
      );
    }),
  );

  return (
    <StepScreen
      navigation={navigation}
      onGoBack={() => navigation.navigate('CreateAccountScreen', params)}
      title="Find my Kestrova Rewards ID"
    >
      <Text size="087">
        To locate your account, enter the information you provided at the store when you signed up.
      </Text>
      <FailureBanner text={failure === 'unavailable' && REQUEST_FAILED} onClose={clearFailure} />
      <FailureBanner
        text={failure === 'notFound' && `${NOT_FOUND} ${SUPPORT_PHONE_NUMBER}`}
        onClose={clearFailure}
      >
        {NOT_FOUND} <SupportNumberLink />.
      </FailureBanner>
      <LookupFields form={form} onSubmit={() => void submit()} />
      <View style={styles.buttons}>
        <Button
          variant="secondary"
          onPress={navigation.goBack}
          style={styles.button}
          attributes={{ testID: 'cta-cancel-button' }}
        >
          Cancel
        </Button>
        <Button
          loading={isLoading}
          disabled={!isValid}
          onPress={() => void submit()}
          style={styles.button}
          attributes={{ testID: 'cta-search-id-button', accessibilityHint: 'Look for your Rewards ID' }}
        >
          Search
        </Button>
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
