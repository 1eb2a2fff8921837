/*
 * Covers its parent with a dark layer and puts a ringed 360° icon in the middle of it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Icon, Svg360Image } from '@/design-system';

/** Says that a picture can be turned. */
export const ThreeSixtyVeil = () => (
  <View style={[StyleSheet.absoluteFill, styles.center]}>
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
    <View style={styles.ring}>
      <Icon svg={Svg360Image} size={8} color="on-primary" />
    </View>
  </View>
);

/**
 * The veil is a separate view, because its opacity would otherwise fade the ring and icon too. A
 * radius of 34 is half of 68, which makes the ring a circle.
 */
const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: colors.black1, opacity: 0.5 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    height: 68,
    borderWidth: 3,
    borderRadius: 34,
    borderColor: colors.white,
  },
});
