import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { REQUEST_FAILED, SUPPORT_PHONE_NUMBER } from '@/core/constants';
import { Text } from '@/design-system';
import { FailureBanner } from '@/features/sign-in/components/FailureBanner';
import { LookupFields } from '@/features/sign-in/components/LookupFields';
import { useSchemaForm } from '@/features/sign-in/components/useSchemaForm';
import { leaveScreen } from '@/navigation/leaveScreen';
import { type LookUpMyIDFormValues, LookUpMyIDSchema } from '../../state/lookUpMyIDSchema';
import { useSearchRewards } from '../../state/useSearchRewards';
import type { FlowProps } from './flow';
import { FlowScreen } from './FlowScreen';
import { FormButtons } from './FormButtons';
import { SupportNumberLink } from '../../components/customerService';

const NOT_FOUND =
  'We couldn’t find your Rewards ID. Please double-check your information, or call customer service at';

/** Finds a rewards account by the details that the customer gave when joining. */
export function StandaloneLookupMyIDScreen({ navigation, route }: FlowProps) {
  const { isLoading, failure, searchRewards, clearFailure } = useSearchRewards();
  const [runOne] = useOneAtATime();
  const form = useSchemaForm(LookUpMyIDSchema, { lastName: '', phoneNumber: '', zipMail: '' });

  const search = (lookupPayload: LookUpMyIDFormValues) =>
    runOne(async () => {
      const firstBatch = await searchRewards(lookupPayload);
      if (firstBatch)
        leaveScreen(navigation, () =>
          navigation.navigate('StandaloneChooseRewardsIDScreen', {
            ...route.params,
            lookupPayload,
            firstBatch,
          }),
        );
    });
  const submit = () => void form.handleSubmit(search)();

  return (
    <FlowScreen navigation={navigation} title="Link Kestrova Rewards to your Online Account">
      <FailureBanner text={failure === 'unavailable' && REQUEST_FAILED} onClose={clearFailure} />
      <FailureBanner
        title="Rewards ID Not Found"
        text={failure === 'notFound' && `${NOT_FOUND} ${SUPPORT_PHONE_NUMBER}`}
        onClose={clearFailure}
      >
        {NOT_FOUND} <SupportNumberLink />.
      </FailureBanner>
      <Text>To locate your account, enter the information you provided at the store when you signed up.</Text>
      <LookupFields form={form} onSubmit={submit} />
      <FormButtons
        onCancel={navigation.goBack}
        submitLabel="Search"
        submitHint="Look for your Rewards ID"
        onSubmit={submit}
        isBusy={isLoading}
        isDisabled={!form.formState.isValid}
      />
    </FlowScreen>
  );
}
