/*
 * Draws the greeting card of Home and the skeleton that holds its place. Both use the same frame,
 * the same column widths and the same switch to a stacked layout, so the page stays steady when
 * one replaces the other. The name and the dollar balance come in as props, while the credits in
 * the store decide whether the balance and the gauge appear. A press is reported first and then
 * opens the rewards in the account tab.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { formatPrice } from '@/core/formatters';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system/text/Text';
import { GAUGE_RATIO, RewardsGauge } from '@/features/rewards/components/RewardsGauge';
import { cardFrame } from './cardFrame';

interface WelcomeCardProps {
  /**
   * May be empty. "Ann" gives "WELCOME, Ann" on the card and "Welcome Ann." in the label. An empty
   * name gives "WELCOME" and "Welcome.", without a comma or a gap.
   */
  name: string;
  /** In dollars. */
  balance: number;
}

/** Invisible texts of a typical length. They give the skeleton the height of the real texts, also with large letters. */
const SAMPLE_TEXTS = [
  { text: 'WELCOME, CHRIS', fontFamily: 'headline', size: '125', lineHeight: 1.25 },
  { text: 'Kestrova Rewards Balance', size: '087' },
  { text: '$10.00', size: '200', lineHeight: 1.25 },
] as const;

/** Shown until it is known whether the customer is signed in. */
export function WelcomeSkeleton() {
  // The gauge's placeholder has no content to give it a height, so `noGauge` derives one from its
  // width with the ratio of the real gauge.
  const isStacked = useIsStacked();
  return (
    <KVPressableCard style={[cardFrame.user, styles.card, isStacked && styles.column]}>
      <View style={[styles.texts, !isStacked && styles.left]}>
        {SAMPLE_TEXTS.map(({ text, ...textProps }) => (
          <SkeletonBar key={text} style={styles.bar}>
            <Text {...textProps} style={styles.hidden}>
              {text}
            </Text>
          </SkeletonBar>
        ))}
      </View>
      <SkeletonBar style={[styles.gauge, styles.noGauge, isStacked ? styles.below : styles.right]} />
    </KVPressableCard>
  );
}

/** Greets a member of the rewards program, with their balance once it has loaded. */
export function WelcomeCard({ name, balance }: WelcomeCardProps) {
  const navigation = useNavigation();
  const isStacked = useIsStacked();
  // The fallback to an empty object lets the destructuring work before there is an account. The
  // credits are then undefined.
  const { currentNumberOfCredits } = useAppSelector(loyaltyAccountSelector) ?? {};
  // Zero credits count as a balance, so a new member sees the gauge too. Undefined or negative
  // credits hide it. This number only makes the decision: the amount on the card is the `balance`
  // prop.
  const hasBalance = currentNumberOfCredits !== undefined && currentNumberOfCredits >= 0;
  const size = hasBalance ? '125' : '200'; // without a balance, the name fills the card
  const balanceText = formatPrice(balance);
  // Used only for the accessibility label. The visible greeting is put together separately,
  // because the name in it has its own weight and colour.
  const welcome = name ? `Welcome ${name}.` : 'Welcome.';

  // `initial: false` keeps the first screen of the account tab below Rewards, so that going back
  // leads there.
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
      style={[cardFrame.user, styles.card, isStacked && styles.column]}
    >
      <View style={[styles.texts, !isStacked && styles.left]}>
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
          style={[styles.gauge, isStacked ? styles.below : styles.right]}
        />
      )}
    </KVPressableCard>
  );
}

/**
 * In a row, the texts and the gauge share the free width 3 to 2. A card 348 wide loses 32 to
 * padding and 16 to the gap, which leaves 180 for the texts and 120 for the gauge. `maxWidth`
 * stops the gauge at 190 on wide screens. In a column, `below` gives it a fixed width instead.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  column: { flexDirection: 'column', justifyContent: 'center' },
  texts: { gap: 4 },
  left: { flex: 3 },
  right: { flex: 2 },
  below: { width: 176 },
  gauge: { maxWidth: 190 },
  noGauge: { aspectRatio: GAUGE_RATIO },
  bar: { alignSelf: 'flex-start' },
  hidden: { opacity: 0 },
});
