import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Overline } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';

const RewardsEmptyStateIcon = () => (
  <Svg aria-hidden viewBox="0 0 71 43" width={71} height={43}>
    <Path fill={colors.gray4} d="M48 0h23v23l-8-8-22.500 22.500L26 23 6 43l-6-6 26-26 14.500 14.500L57 9z" />
  </Svg>
);

export const RewardsActivityEmptyState = () => (
  <View style={styles.state}>
    <View style={styles.circle}>
      <RewardsEmptyStateIcon />
    </View>
    <Overline style={styles.text}>{'No Rewards activity found in date \n selection.'}</Overline>
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 16, padding: 32 },
  circle: {
    width: 128,
    height: 128,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 64,
    backgroundColor: colors.gray1,
  },
  text: { textAlign: 'center' },
});
