import type { StackScreenProps } from '@react-navigation/stack';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { EMAIL } from '@/components/kv-mobile-components/utilities/validators';
import { getLoginRecaptchaEnabled } from '@/core/configuration/globalConfig';
import { REQUEST_FAILED } from '@/core/constants';
import { CustomerError, isRejection } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { Button, Text } from '@/design-system';
import { leaveScreen } from '@/navigation/leaveScreen';
import { type AccountExistenceInfo, checkAccountExistenceInformation } from '../../api/accountExistence';
import { cancelSignIn } from '../../api/signIn';
import { FailureBanner } from '../../components/FailureBanner';
import { FormField } from '../../components/FormField';
import { KeyboardAwareScreenWrapper } from '../../components/KeyboardAwareScreenWrapper';
import { StepTitle } from './StepScreen';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';
import { useSchemaForm } from '../../components/useSchemaForm';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { getAnalyticsLoginFlow, LoginFlowType } from '../../state/loginFlow';
import { EmailSchema } from '../../state/signInForms';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';

const UNKNOWN_LOGIN = "We don't recognize these credentials. Please try again.";

/** Only a rejection says that the login is unknown. Other errors don't tell. */
const getFailureText = (error: unknown) =>
  isRejection(error) || error instanceof CustomerError ? UNKNOWN_LOGIN : REQUEST_FAILED;

const isKnown = (info: AccountExistenceInfo) =>
  !!info.passwordExistsFlag || info.isAutoCreatedOnlineAccountFlow;

/** The first step: asks for the login, and opens the step that fits the customer's accounts. */
export function EmailScreen({ navigation, route }: StackScreenProps<StreamlinedRoutes, 'EmailScreen'>) {
  const form = useSchemaForm(EmailSchema, { email: '' });
  const { captcha, sendWithCaptcha } = useCaptcha();

  const openNextStep = (info: AccountExistenceInfo, email: string) => {
    const params = { ...route.params, email };
    if (info.passwordExistsFlag)
      navigation.navigate('PasswordScreen', {
        ...params,
        loginFlow: getAnalyticsLoginFlow(info),
        loginMethod: info.email ? 'Username' : 'Email',
        phoneNumber: info.phoneNumber,
      });
    else if (info.isAutoCreatedOnlineAccountFlow) navigation.navigate('CompleteAccountScreen', params);
    else
      navigation.navigate('CreateAccountScreen', {
        ...params,
        loginMethod: 'Email',
        loginFlow: LoginFlowType.onlineRewards,
      });
  };
  const check = useMutation(
    async (login: string) => {
      let info: AccountExistenceInfo | undefined;
      await sendWithCaptcha(!!getLoginRecaptchaEnabled(getState()), async (googleRecaptchaToken = '') => {
        info = await checkAccountExistenceInformation({ login, googleRecaptchaToken });
      });
      // A new account needs an e-mail address. The customer should learn that here, not at the end of a long form.
      if (info && !isKnown(info) && !EMAIL.test(login)) throw new CustomerError(UNKNOWN_LOGIN);
      return info;
    },
    {
      onSuccess: (info, [login]) => {
        // If the customer has corrected the login meanwhile, the next step would use the mistyped one.
        if (info && form.getValues('email') === login)
          leaveScreen(navigation, () => openNextStep(info, login));
      },
    },
  );
  const submit = form.handleSubmit(({ email }) => {
    cancelSignIn();
    return check.mutate(email);
  });

  return (
    <KeyboardAwareScreenWrapper>
      <StreamlinedHeader />
      <FailureBanner text={!!check.error && getFailureText(check.error)} onClose={check.reset} />
      <StepTitle>Sign In or Create Your Account</StepTitle>
      <Text size="087">Enter your email address below to get started.</Text>
      <FormField
        form={form}
        name="email"
        label="Email Address or Username"
        testID="email-text-field"
        inputMode="email"
        inputAttributes={{
          autoComplete: 'username',
          autoCapitalize: 'none',
          autoCorrect: false,
          returnKeyType: 'go',
          onSubmitEditing: () => void submit(),
        }}
      />
      <Button
        size="large"
        loading={check.isLoading}
        onPress={() => void submit()}
        attributes={{ testID: 'cta-continue-button' }}
      >
        Continue
      </Button>
      {captcha}
    </KeyboardAwareScreenWrapper>
  );
}
