import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVPressableCard';
import { useIsCramped } from '@/components/kv-mobile-components/hooks/useIsCramped';
import { formatPrice } from '@/core/formatters';
import { useRewardsOnReturn } from '@/core/session/useRewardsOnReturn';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system/text/Text';
import { RewardsGauge } from '@/features/rewards/components/RewardsGauge';
import { cardFrame } from './cardFrame';

interface WelcomeCardProps {
  name: string;
  /** In dollars. */
  balance: number;
}

/** Greets a member of the rewards programme, with what they have earned as soon as that is known. */
export function WelcomeCard({ name, balance }: WelcomeCardProps) {
  const navigation = useNavigation();
  const isCramped = useIsCramped();
  const { currentNumberOfCredits } = useAppSelector(loyaltyAccountSelector) ?? {};
  useRewardsOnReturn();
  const hasBalance = currentNumberOfCredits !== undefined && currentNumberOfCredits >= 0;
  const size = hasBalance ? '125' : '200'; // alone, it fills the card
  const balanceText = formatPrice(balance);
  const welcome = name ? `Welcome ${name}.` : 'Welcome.';

  const goToRewards = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Rewards Summary' });
    navigation.navigate('Tab', {
      screen: 'AccountTab',
      params: { screen: 'Rewards', params: { isModal: false }, initial: false },
    });
  };

  return (
    <KVPressableCard
      onPress={goToRewards}
      accessibilityLabel={
        hasBalance ? `${welcome} Current Kestrova Rewards Balance is ${balanceText}` : welcome
      }
      accessibilityHint="Select to view your rewards"
      testID="usercard-button-go-to-rewards"
      style={[cardFrame.user, styles.card, isCramped && styles.column]}
    >
      <View style={[styles.texts, !isCramped && styles.left]}>
        <Text
          fontFamily="headline"
          size={size}
          lineHeight={1.25}
          align={hasBalance ? 'start' : 'center'}
          maxLines={2}
          attributes={{ testID: 'usercard-text-welcome' }}
        >
          {name ? 'WELCOME, ' : 'WELCOME'}
          <Text fontFamily="headline" size={size} lineHeight={1.25} weight="heavy" color="accent">
            {name}
          </Text>
        </Text>
        {hasBalance && (
          <>
            <Text size="087">Kestrova Rewards Balance</Text>
            <Text size="200" weight="heavy" lineHeight={1.25}>
              {balanceText}
            </Text>
          </>
        )}
      </View>
      {hasBalance && (
        <RewardsGauge
          testID="speedometer-container"
          style={[styles.gauge, isCramped ? styles.below : styles.right]}
        />
      )}
    </KVPressableCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  column: { flexDirection: 'column', justifyContent: 'center' },
  texts: { gap: 4 },
  left: { flex: 3 },
  right: { flex: 2 },
  below: { width: '60%' },
  gauge: { maxWidth: 190 },
});
