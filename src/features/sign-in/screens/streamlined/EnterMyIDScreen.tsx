import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { trackEvent } from '@/analytics';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { Button, Text } from '@/design-system';
import { checkRewardsId } from '@/features/rewards/api/checkRewardsId';
import { RewardsIDSupport } from '@/features/rewards/components/customerService';
import { REWARDS_ID_LENGTH, rewardsIDSchema } from '@/features/rewards/state/rewardsIDSchema';
import { leaveScreen } from '@/navigation/leaveScreen';
import { FailureBanner } from '../../components/FailureBanner';
import { FormField } from '../../components/FormField';
import { useSchemaForm } from '../../components/useSchemaForm';
import { signInPage } from '../../state/reportSignIn';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { StepScreen } from './StepScreen';
import { withoutRewards } from './useCreateLinkedAccount';

/** Asks for the id of the rewards account to link to the new online account. */
export function EnterMyIDScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'EnterMyIDScreen'>) {
  const params = withoutRewards(route.params);
  const [failure, setFailure] = useState('');
  const form = useSchemaForm(rewardsIDSchema, { rewardsID: '' });
  const { isValid } = form.formState;

  const check = useMutation(checkRewardsId, {
    onSuccess: ({ isValid: isKnown, errorMessage }, [id]) => {
      setFailure(errorMessage);
      if (isKnown && !errorMessage)
        leaveScreen(navigation, () =>
          navigation.navigate('CreateAccountScreen', {
            ...params,
            rewardsID: id,
            rewardsSource: 'EnterMyIDScreen',
          }),
        );
    },
  });
  const submit = form.handleSubmit(({ rewardsID: id }) => {
    setFailure('');
    trackEvent(
      'linkRewards',
      { customLinkName: 'linkRewardsLoginFlow', loginFlow: params.loginFlow, ...signInPage },
      false,
    );
    return check.mutate(id);
  });

  return (
    <StepScreen
      navigation={navigation}
      onGoBack={() => navigation.navigate('CreateAccountScreen', params)}
      title="Look Up Your Kestrova Rewards ID"
    >
      <Text weight="bold">{params.email}</Text>
      <Text size="087">
        Enter your 16-digit ID. You can find your ID at the bottom of your Kestrova Rewards email.
      </Text>
      <FailureBanner text={failure} onClose={() => setFailure('')} />
      <FormField
        form={form}
        name="rewardsID"
        label="Kestrova Rewards Member ID"
        testID="rewards-id"
        type="number"
        mask={'9'.repeat(REWARDS_ID_LENGTH)}
        showsCheckmark
        inputAttributes={{ autoComplete: 'off' }}
      />
      <Button
        size="large"
        loading={check.isLoading}
        disabled={!isValid}
        onPress={() => void submit()}
        attributes={{ testID: 'cta-continue-button' }}
      >
        Continue
      </Button>
      <RewardsIDSupport />
    </StepScreen>
  );
}
