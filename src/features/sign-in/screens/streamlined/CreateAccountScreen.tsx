import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useForm, useWatch } from 'react-hook-form';
import { PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { sanitizePhoneNumber } from '@/core/formatters';
import { handleServiceError } from '@/core/http/serviceErrors';
import { Button, Text } from '@/design-system';
import { getIcon } from '@/features/rewards/components/getIcon';
import { LinkInfoSection } from '@/features/rewards/components/LinkInfoSection';
import { EmailDisplay } from '../../components/EmailDisplay';
import { FailureBanner, REQUEST_FAILED } from '../../components/FailureBanner';
import { FormField } from '../../components/FormField';
import { KeyboardAwareScreenWrapper } from '../../components/KeyboardAwareScreenWrapper';
import { NewPasswordField } from '../../components/NewPasswordField';
import { StepTitle } from '../../components/StepTitle';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';
import { useCaptcha } from '../../components/useCaptcha';
import { type CreateAccountBody, useCreateAccount } from '../../components/useCreateAccount';
import { type CreateAccountFormValues, CreateAccountSchema } from '../../state/createAccountSchema';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';

const toAccount = (
  email: string,
  { zipCode, phoneNumber, ...person }: CreateAccountFormValues,
): CreateAccountBody => ({
  addresses: [
    {
      items: {
        type: 'homeAddress',
        postalCode: zipCode,
        phoneNumber: sanitizePhoneNumber(phoneNumber),
      },
    },
  ],
  login: email,
  email,
  ...person,
});

/** Opens an online account for somebody whom the shop doesn't know. */
export function CreateAccountScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'CreateAccountScreen'>) {
  const { params } = route;
  const form = useForm({
    resolver: zodResolver(CreateAccountSchema),
    defaultValues: { firstName: '', lastName: '', zipCode: '', phoneNumber: '', password: '' },
    mode: 'all',
  });
  const { captcha, sendAsHuman } = useCaptcha();
  const account = useCreateAccount({ authProps: params, sendAsHuman });

  const { errors, isValid } = form.formState;
  const values = useWatch({ control: form.control }) as CreateAccountFormValues;
  const submit = form.handleSubmit((given) => account.mutate(toAccount(params.email, given)));
  const reset = () => {
    account.reset();
    account.resetSignIn();
  };
  const refusal = handleServiceError(account.error).errorDetails?.[0]?.errorMessageDefault;
  const hasFailed = !!account.error || !!account.signInError;

  return (
    <KeyboardAwareScreenWrapper>
      <StreamlinedHeader navigation={navigation} />
      <StepTitle>Create an Kestrova Rewards Account</StepTitle>
      <FailureBanner text={hasFailed && (refusal || REQUEST_FAILED)} onClose={reset} />
      <Text size="087">
        We couldn't find an account connected to the email you've entered. Create a new account today!
      </Text>
      <EmailDisplay email={params.email} onChangeClick={navigation.goBack} />
      <FormField
        form={form}
        name="firstName"
        label="First Name"
        testID="first-name-text-field"
        next="lastName"
        endElement={getIcon(errors, values, 'firstName')}
        inputAttributes={{ autoComplete: 'given-name' }}
      />
      <FormField
        form={form}
        name="lastName"
        label="Last Name"
        testID="last-name-text-field"
        next="zipCode"
        endElement={getIcon(errors, values, 'lastName')}
        inputAttributes={{ autoComplete: 'family-name' }}
      />
      <FormField
        form={form}
        name="zipCode"
        label="ZIP Code"
        testID="zip-code-text-field"
        type="number"
        mask="99999"
        next="phoneNumber"
        endElement={getIcon(errors, values, 'zipCode')}
        inputAttributes={{ autoComplete: 'postal-code' }}
      />
      <FormField
        form={form}
        name="phoneNumber"
        label="Phone Number"
        testID="phone-number-text-field"
        type="tel"
        mask={PHONE_MASK}
        next="password"
        endElement={getIcon(errors, values, 'phoneNumber')}
        inputAttributes={{ autoComplete: 'tel' }}
      />
      <NewPasswordField form={form} name="password" />
      <Button
        size="large"
        loading={account.isLoading || account.signInLoading}
        disabled={!isValid}
        onPress={() => void submit()}
        attributes={{ testID: 'cta-join-now-button' }}
      >
        Join Now
      </Button>
      {captcha}
      <LinkInfoSection />
    </KeyboardAwareScreenWrapper>
  );
}
