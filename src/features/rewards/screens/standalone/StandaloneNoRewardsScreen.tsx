import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { KV_REWARDS_PROGRAM_TERMS } from '@/core/constants';
import { toZip5 } from '@/core/formatters';
import { REQUEST_FAILED } from '@/core/constants/messages';
import { handleServiceError } from '@/core/http/serviceErrors';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { fetchUserRewards } from '@/core/session/rewardsAccount';
import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Cart, Credit, Icon, Link, OrderHistory, Text, View } from '@/design-system';
import { FailureBanner } from '@/features/sign-in/components/FailureBanner';
import { PersonField } from '@/features/sign-in/components/PersonField';
import { useSchemaForm } from '@/features/sign-in/components/useSchemaForm';
import { createRewardsAccount } from '../../api/rewardsAccountApi';
import { LinkInfoSection } from '../../components/LinkInfoSection';
import { hasErrors } from '../../state/formChecks';
import { phoneNumberMask } from '../../state/fieldRules';
import { type SignUpFormValues, SignUpSchema } from '../../state/signUpSchema';
import { confirmMembership, type FlowProps, showCongratulations } from './flow';
import { FlowScreen } from './FlowScreen';
import { FormButtons } from './FormButtons';

const benefits = [
  { key: 'credits', icon: Credit, text: 'Earn a $20 Reward when you make five purchases of $20 or more' },
  { key: 'checkout', icon: Cart, text: 'Check out faster when shopping online' },
  {
    key: 'vehicle',
    icon: OrderHistory,
    text: 'Save your vehicles, track your service history and access hundreds of repair guides, all for free',
  },
];

const Benefits = () =>
  benefits.map(({ key, icon, text }) => (
    // Not the `direction` prop: in a browser it gives all rows the same height, and the longest text overflows its row.
    <View key={key} gap={3} style={{ flexDirection: 'row', alignItems: 'center' }}>
      <View padding={2} borderRadius="round" borderColor="accent">
        <Icon svg={icon} size={5} color="accent" />
      </View>
      <Text style={{ flex: 1 }}>{text}</Text>
    </View>
  ));

/** Creates a rewards account. The form starts with the details of the online account. */
export function StandaloneNoRewardsScreen({ navigation, route }: FlowProps) {
  const { email, firstName, lastName, phoneNumber } = useAppSelector(customerInfoSelector);
  const { postalCode } = useAppSelector(customerAddressInfo);
  const app = useNavigation();
  const [errorMessage, setErrorMessage] = useState('');
  const [runOne, isBusy] = useOneAtATime();
  const form = useSchemaForm(SignUpSchema, {
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    zipCode: toZip5(postalCode),
    phoneNumber: phoneNumberMask(phoneNumber),
  });
  const values = useWatch({ control: form.control });
  // Not `isValid`: the programme may reject details of the online account, and the errors show only after the button is
  // pressed.
  const canJoin = Object.values(values).every(Boolean) && !hasErrors(form.formState.errors);

  const join = (person: SignUpFormValues) =>
    runOne(async () => {
      setErrorMessage('');
      try {
        await confirmMembership(createRewardsAccount(email ?? '', person), navigation);
      } catch (error) {
        setErrorMessage(handleServiceError(error).errorDetails?.[0]?.errorMessageDefault || REQUEST_FAILED);
        return undefined;
      }
      await fetchAllUserData();
      await fetchUserRewards();
      showCongratulations({ navigation, route });
      return stayBusy();
    });

  return (
    <FlowScreen navigation={navigation} title="Sign Me Up for Rewards">
      <Text>Sign up and start saving. Earn a $20 Reward when you make five purchases of $20 or more.</Text>
      <FailureBanner text={errorMessage} onClose={() => setErrorMessage('')} />
      <Text weight="bold">Please verify this information is correct:</Text>
      <PersonField form={form} name="firstName" next="lastName" />
      <PersonField form={form} name="lastName" next="zipCode" />
      <PersonField form={form} name="zipCode" next="phoneNumber" />
      <PersonField form={form} name="phoneNumber" />
      <FormButtons
        onCancel={navigation.goBack}
        submitLabel="JOIN NOW"
        onSubmit={() => void form.handleSubmit(join)()}
        isBusy={isBusy}
        isDisabled={!canJoin}
      />
      <LinkInfoSection />
      <Text size="112" weight="bold">
        You’ll Enjoy These Benefits and More:
      </Text>
      <Benefits />
      <Text variant="small-body">
        *Terms may vary depending on location. See{' '}
        <Link
          onPress={() => openInAppBrowser({ url: KV_REWARDS_PROGRAM_TERMS, navigation: app })}
          style={{ fontWeight: '700' }}
        >
          Rewards Program Rules
        </Link>{' '}
        for more details.
      </Text>
    </FlowScreen>
  );
}
