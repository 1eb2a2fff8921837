import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useSvgUriXml } from '@/components/kv-mobile-components/images/useSvgUriXml';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { SvgText } from '@/platform/svg';

/** How far it is to the next reward. */
export function CreditsCard() {
  const {
    speedometerUrl,
    earnedRewardAmount,
    numberOfCreditsNeedForNextReward: missing,
  } = useAppSelector(loyaltyAccountSelector) ?? {};
  const { xml, error } = useSvgUriXml(speedometerUrl);
  const reward = earnedRewardAmount ? `$${earnedRewardAmount} Reward` : 'Reward';
  return (
    <View style={styles.card}>
      <Title size={3} role="heading">
        Kestrova Rewards
      </Title>
      <Body style={styles.centred}>The road to your next {reward} starts here</Body>
      {!!speedometerUrl && (!!xml || error === undefined) && (
        <View style={styles.drawing}>{!!xml && <SvgText xml={xml} testID="credits-drawing" />}</View>
      )}
      {!!missing && !!earnedRewardAmount && (
        <View style={styles.tile}>
          <Body style={styles.centred}>
            <Body bold>
              {missing} {missing > 1 ? 'credits' : 'credit'}
            </Body>{' '}
            until your next <Body bold>{reward}</Body>
          </Body>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 16 },
  centred: { textAlign: 'center' },
  // The place is kept while the drawing is on its way.
  drawing: { width: '100%', maxWidth: 300, aspectRatio: 1.39 },
  tile: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 4, backgroundColor: colors.gray1 },
});
