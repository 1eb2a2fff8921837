import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { customerInfoSelector, loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button, CheckmarkCircle, Icon, Text } from '@/design-system';
import { AddToWalletButton } from '../../components/wallet/AddToWalletButton';
import { StandaloneRewardsHeader } from './FlowScreen';

export function StandaloneCompleteLinkRewardsScreen() {
  const app = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { firstName, lastName } = useAppSelector(customerInfoSelector);
  const rewardsNumber = useAppSelector(loyaltyAccountSelector)?.rewardsId ?? '';
  const rewardsPassInfo = useMemo(
    () => ({ firstName: firstName ?? '', lastName: lastName ?? '', rewardsNumber }),
    [firstName, lastName, rewardsNumber],
  );
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
      <StandaloneRewardsHeader />
      <Icon svg={CheckmarkCircle} size={18} color="success" style={styles.centred} />
      <Text size="150" weight="bold" lineHeight={1.25} align="center" attributes={{ role: 'heading' }}>
        Congrats!
      </Text>
      <Text align="center">
        Your Kestrova Rewards account is now linked to your online account. Start saving today!
      </Text>
      {/* Stores can't use a card without a number. */}
      {!!rewardsNumber && <AddToWalletButton rewardsPassInfo={rewardsPassInfo} isModal />}
      <Button onPress={() => app.navigate('Tab', { screen: 'ShopTab' })}>Keep Shopping</Button>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  centred: { alignSelf: 'center' },
});
