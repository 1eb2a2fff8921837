import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Link, Text } from '@/design-system';
import { FailureBanner } from '@/features/sign-in/components/FailureBanner';
import { FormField } from '@/features/sign-in/components/FormField';
import { useSchemaForm } from '@/features/sign-in/components/useSchemaForm';
import { REWARDS_ID_LENGTH, rewardsIDSchema } from '../../state/rewardsIDSchema';
import { closeFlow, type FlowProps } from './flow';
import { FlowScreen } from './FlowScreen';
import { FormButtons } from './FormButtons';
import { RewardsIDSupport } from '../../components/customerService';
import { useLinkAccount } from './useLinkAccount';

/** Links a rewards account by the ID that the customer types. */
export function StandaloneEnterMyIDScreen(props: FlowProps) {
  const { navigation } = props;
  const { email } = useAppSelector(customerInfoSelector);
  const { linkAccount, isLinking, failure, clearFailure } = useLinkAccount(props);
  const form = useSchemaForm(rewardsIDSchema, { rewardsID: '' });
  const submit = () => void form.handleSubmit(({ rewardsID }) => linkAccount({ rewardsId: rewardsID }))();

  return (
    <FlowScreen navigation={navigation} title="Link Kestrova Rewards to your Online Account">
      <FailureBanner
        title={failure?.isNotFound ? 'Rewards ID Not Found' : undefined}
        text={failure?.text}
        onClose={clearFailure}
      />
      <Text weight="bold">{email}</Text>
      <Text>Enter your 16-digit ID. You can find your ID at the bottom of your Kestrova Rewards email.</Text>
      <FormField
        form={form}
        name="rewardsID"
        label="Kestrova Rewards Member ID"
        type="number"
        mask={'9'.repeat(REWARDS_ID_LENGTH)}
        showsCheckmark
        onEdit={clearFailure}
        inputAttributes={{ returnKeyType: 'done', onSubmitEditing: submit }}
      />
      <FormButtons
        onCancel={navigation.goBack}
        submitLabel="Continue"
        submitHint="Look for your Rewards ID"
        onSubmit={submit}
        isBusy={isLinking}
        isDisabled={!form.formState.isValid}
      />
      <RewardsIDSupport />
      <Link size="small" onPress={() => closeFlow(navigation)} style={{ alignSelf: 'center' }}>
        Skip for now
      </Link>
    </FlowScreen>
  );
}
