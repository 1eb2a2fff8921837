import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button, Text } from '@/design-system';
import { FailureBanner } from '@/features/sign-in/components/FailureBanner';
import { CustomerMatches } from '../../components/customer-matches/CustomerMatches';
import { useCustomerMatches } from '../../state/useCustomerMatches';
import type { FlowProps } from './flow';
import { FormButtons } from './FormButtons';
import { StandaloneRewardsHeader } from './FlowScreen';
import { SupportNumberLink } from '../../components/customerService';
import { useLinkAccount } from './useLinkAccount';

/** Lets the customer select their account from the search results, and links it. */
export function StandaloneChooseRewardsIDScreen(props: FlowProps) {
  const { navigation, route } = props;
  const { bottom } = useSafeAreaInsets();
  const { email } = useAppSelector(customerInfoSelector);
  const { matches, selected, list } = useCustomerMatches(route.params);
  const { linkAccount, isLinking, failure, clearFailure } = useLinkAccount(props);

  const confirm = () => {
    if (!email || !selected) return;
    const { rewardsLinkingId, rewardsId = '' } = selected;
    void linkAccount(rewardsLinkingId ? { rewardsLinkingId } : { rewardsId });
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom + 16 }]}>
      <StandaloneRewardsHeader navigation={navigation} />
      <FailureBanner text={failure?.text} onClose={clearFailure} />
      <View style={styles.list}>
        <CustomerMatches {...list}>
          <Text size="112" weight="bold" attributes={{ role: 'heading' }}>
            Link Your Rewards Account to Your Online Account
          </Text>
          <Text variant="main-body">
            We found the following Kestrova Rewards ID based on your search criteria. If you have any
            questions or concerns about the results below, please call customer care at <SupportNumberLink />.
          </Text>
        </CustomerMatches>
      </View>
      {matches.length > 1 ? (
        <FormButtons
          onCancel={navigation.goBack}
          submitLabel="Use this account"
          onSubmit={confirm}
          isBusy={isLinking}
        />
      ) : (
        <Button loading={isLinking} onPress={confirm}>
          Confirm
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, gap: 12, padding: 16 },
  list: { flex: 1 },
});
