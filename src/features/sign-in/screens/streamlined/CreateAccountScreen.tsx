/*
 * Collects a new customer's details and creates their account, with or without a rewards ID chosen
 * earlier. Without one, a submit goes straight to `useCreateAccount`; with one, it normally goes
 * through `useCreateLinkedAccount`, which is given the same `mutate`. The typed details, except
 * the password, are kept in the login context when the screen goes away, while the email and the
 * rewards choice travel in the route parameters. Failures of creating, signing in and linking
 * share one banner and are cleared together.
 */
import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useContext, useEffect } from 'react';
import { REQUEST_FAILED } from '@/core/constants';
import { sanitizePhoneNumber } from '@/core/formatters';
import { handleServiceError } from '@/core/http/serviceErrors';
import { Button, Text } from '@/design-system';
import { LinkInfoSection } from '@/features/rewards/components/LinkInfoSection';
import { useBackListener } from '@/platform/back/useBackListener';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { EmailDisplay } from '../../components/EmailDisplay';
import { FailureBanner } from '../../components/FailureBanner';
import { LookUpRewardsIdSection } from '../../components/LookUpRewardsIdSection';
import { NewPasswordField } from '../../components/PasswordField';
import { PersonField } from '../../components/PersonField';
import { useSchemaForm } from '../../components/useSchemaForm';
import {
  type CreateAccountBody,
  type CreateAccountFormValues,
  CreateAccountSchema,
} from '../../state/createAccountSchema';
import { StreamlinedLoginContext } from '../../state/StreamlinedLoginContext';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { useCreateAccount } from '../../state/useCreateAccount';
import { StepScreen } from './StepScreen';
import { useCreateLinkedAccount } from './useCreateLinkedAccount';

/**
 * `zipCode` and `phoneNumber` are taken out before the spread, so they appear only inside the
 * address. Everything else in the form, the password included, lands at the top level, so a field
 * added to the form is sent too unless it is taken out here. The email doubles as the login.
 */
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

/** Creates an online account for a new customer. */
export function CreateAccountScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'CreateAccountScreen'>) {
  const { params } = route;
  const { person, setPerson } = useContext(StreamlinedLoginContext);
  // Starts from the details kept in the context, so a customer who returns from another step finds
  // them filled in. The password starts empty because it is never kept there.
  const form = useSchemaForm(CreateAccountSchema, { ...person, password: '' });
  const { getValues } = form;
  // Only the cleanup does any work: it saves the form as the screen unmounts. `getValues` is
  // called at that moment and so reads the latest input, without a context update on every key
  // press.
  useEffect(
    () => () => {
      // Drops the password, so that it doesn't outlive the screen.
      const { password: _, ...typed } = getValues();
      setPerson(typed);
    },
    [getValues, setPerson],
  );
  const { captcha, sendWithCaptcha } = useCaptcha();
  const account = useCreateAccount({ authProps: params, sendWithCaptcha });

  const { isValid } = form.formState;
  // Linking creates the account through the same mutation, so progress and errors have to be read
  // from both `link` and `account`.
  const link = useCreateLinkedAccount({ navigation, params, createAccount: account.mutate });

  const submit = form.handleSubmit((values) => {
    const body = toAccount(params.email, values);
    // Asked at each submit, not on render. Once `mayExist()` answers true, even a customer with a
    // rewards ID goes to `account.mutate` directly.
    return params.rewardsID && !account.mayExist() ? link.mutate(body) : account.mutate(body);
  });
  // `hasFailed` looks at all three results, so leaving one out would keep the banner open after
  // the customer closes it.
  const reset = () => {
    account.reset();
    account.resetSignIn();
    link.reset();
  };
  // Only the first detail of the creation error is used. If it is missing or empty, the banner
  // falls back to `REQUEST_FAILED`.
  const serverError = handleServiceError(account.error).errorDetails?.[0]?.errorMessageDefault;
  const hasFailed = !!account.error || !!account.signInError || !!link.error;

  /** The parameters keep the chosen rewards account while the customer changes the login. */
  const changeLogin = () => navigation.navigate('EmailScreen', params);
  // Clears old failures, then returns to the step the rewards ID came from. After a choice from
  // the search results that is `LookupMyIDScreen`; without a source it is the email step.
  const goBack = () => {
    reset();
    if (params.rewardsSource) navigation.navigate(params.rewardsSource, params);
    else changeLogin();
  };
  // Gives the platform's back action the same handler as the header. It is tied to focus because
  // this screen can stay mounted under another one and must not answer a back press meant for that
  // one.
  useBackListener(goBack, useIsFocused());

  // The button shows progress while linking, creating or signing in is running, so it doesn't look
  // ready again between these stages.
  return (
    <StepScreen navigation={navigation} onGoBack={goBack} title="Create an Kestrova Rewards Account">
      <FailureBanner text={hasFailed && (serverError || REQUEST_FAILED)} onClose={reset} />
      <Text size="087">
        We couldn't find an account connected to the email you've entered. Create a new account today!
      </Text>
      {params.rewardsID ? (
        <Text weight="bold">{`Rewards ID: ${params.rewardsID}`}</Text>
      ) : (
        <LookUpRewardsIdSection
          onEnterMyIDPress={() => navigation.navigate('EnterMyIDScreen', params)}
          onLookupMyIDPress={() => navigation.navigate('LookupMyIDScreen', params)}
        />
      )}
      <EmailDisplay email={params.email} onChangeClick={changeLogin} />
      <PersonField form={form} name="firstName" next="lastName" showsCheckmark />
      <PersonField form={form} name="lastName" next="zipCode" showsCheckmark />
      <PersonField form={form} name="zipCode" next="phoneNumber" showsCheckmark />
      <PersonField form={form} name="phoneNumber" next="password" showsCheckmark />
      <NewPasswordField form={form} name="password" />
      <Button
        size="large"
        loading={link.isLoading || account.isLoading || account.signInLoading}
        disabled={!isValid}
        onPress={() => void submit()}
        attributes={{ testID: 'cta-join-now-button' }}
      >
        Join Now
      </Button>
      {captcha}
      <LinkInfoSection />
    </StepScreen>
  );
}
