/*
 * Welcomes a new customer with their email, their membership ID, two ways onward and the list of
 * benefits. The details come from the store, so the screen can open before they arrive: each one
 * shows a placeholder and fills in when the store changes. Both buttons leave this modal first and
 * then move to a tab, while the toolbar's close control only goes back.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Rect } from 'react-native-svg';
import { colors, ContentLoader } from '@/components/kv-mobile-components';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { REWARDS_PROGRAM_RULES_URL } from '@/core/constants';
import { customerInfoSelector, loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button, KestrovaLogo, Link, Text } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { EnjoyTheseBenefitsSection } from './EnjoyTheseBenefitsSection';

export const TEXT_FIELDS = {
  yourAccount: 'Your username and email is:',
  kestrovaRewards: 'Your membership ID is:',
  keepShopping: 'KEEP SHOPPING',
  completeProfile: 'COMPLETE PROFILE',
};

/** Shows a placeholder until the value has loaded. */
const AccountDetail = ({ label, value }: { label: string; value?: string | null }) => (
  <View>
    <Text>{label}</Text>
    {value ? (
      <Text weight="bold" fontStyle="italic">
        {value}
      </Text>
    ) : (
      <ContentLoader animate height={20}>
        <Rect width="100%" height={20} rx={3} />
      </ContentLoader>
    )}
  </View>
);

/** Welcomes a customer who has just created an account. */
export function RegistrationCompletedScreen({
  navigation,
  route,
}: StackScreenProps<RootRoutes, 'RegistrationCompletedModal'>) {
  // Supplies the email and, as a fallback, the name. `??` passes over only null and undefined, so
  // an empty name in the parameters is kept and the greeting is then plain "Welcome!".
  const customer = useAppSelector(customerInfoSelector);
  // After signing up on the web site's page, the name comes only with the customer's data.
  const firstName = route.params?.firstName ?? customer.firstName;
  // The account itself can be absent, hence the `?.`. `AccountDetail` then gets undefined and
  // keeps its placeholder, as it would for an empty string.
  const rewardsId = useAppSelector(loyaltyAccountSelector)?.rewardsId;
  // Added to the padding of the scrolled content, not of the screen, so the last line can be
  // scrolled clear of the system's bottom bar. An inset of 34 gives a padding of 50.
  const { bottom } = useSafeAreaInsets();

  // Goes back before navigating, so that the modal has been left by the time the tab is chosen. In
  // the other order, `goBack` would act on the state after the move to the tab.
  const keepShopping = () => {
    navigation.goBack();
    navigation.navigate('Tab', { screen: 'ShopTab' });
  };
  const completeProfile = () => {
    navigation.goBack();
    // `initial: false` keeps the account tab's first screen beneath `Profile`, so going back from
    // the profile leads there. Without it `Profile` would be the only screen in a tab that hadn't
    // been opened yet.
    navigation.navigate('Tab', {
      screen: 'AccountTab',
      params: { screen: 'Profile', params: undefined, initial: false },
    });
  };

  return (
    <View style={styles.screen}>
      <ModalToolbar onClose={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
        <KestrovaLogo variant="full" width={170} height={40} style={styles.logo} />
        <Text size="137" weight="bold" lineHeight={1.25} attributes={{ role: 'heading' }}>
          {firstName ? `Welcome ${firstName}!` : 'Welcome!'}
        </Text>
        <AccountDetail label={TEXT_FIELDS.yourAccount} value={customer.email} />
        <AccountDetail label={TEXT_FIELDS.kestrovaRewards} value={rewardsId} />
        <Button variant="secondary" onPress={keepShopping}>
          {TEXT_FIELDS.keepShopping}
        </Button>
        <Button onPress={completeProfile}>{TEXT_FIELDS.completeProfile}</Button>
        <EnjoyTheseBenefitsSection style={styles.benefits} />
        <Text size="075">
          *Terms may vary depending on location. See{' '}
          <Link
            onPress={() => openInAppBrowser({ url: REWARDS_PROGRAM_RULES_URL, navigation })}
            style={styles.link}
            attributes={{ testID: 'terms-conditions-link' }}
          >
            Rewards Program Rules
          </Link>{' '}
          for more details.
        </Text>
      </ScrollView>
    </View>
  );
}

/**
 * On a wide window the content stays a centred column: at 800 it is 600 wide, with 100 free on
 * each side.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, width: '100%', maxWidth: 600, alignSelf: 'center' },
  logo: { alignSelf: 'center' },
  benefits: { marginTop: 20 },
  link: { fontWeight: '700' },
});
