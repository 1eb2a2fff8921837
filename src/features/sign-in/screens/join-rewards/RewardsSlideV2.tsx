import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

/** A rewards card with its badge. */
export const RewardsSlideV2 = ({ height = 290 }: { height?: number }) => (
  <View
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={[styles.box, { maxHeight: height }]}
  >
    <Svg width={241} height={241}>
      <Circle cx={120.5} cy={120.5} r={120.5} fill={colors.gray1} />
      <Rect x={52} y={44} width={137} height={152} rx={12} fill={colors.white} />
      <Circle cx={120.5} cy={94} r={32} fill={colors.orange2} />
      <Path d="M106 94l10 10 20-20" fill="none" stroke={colors.white} strokeWidth={6} strokeLinecap="round" />
      {[146, 168].map((y) => (
        <Svg key={y}>
          <Circle cx={76} cy={y} r={4} fill={colors.orange2} />
          <Rect x={88} y={y - 4} width={78} height={8} rx={4} fill={colors.gray2} />
        </Svg>
      ))}
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  // On a phone, `aspectRatio` makes `maxHeight` limit the width too.
  box: { alignSelf: 'center', width: '100%', aspectRatio: 1, alignItems: 'center' },
});
