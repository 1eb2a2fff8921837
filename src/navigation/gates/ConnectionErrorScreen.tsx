/*
 * Tells the customer that the server can't be reached and offers a retry. The screen keeps no
 * state and makes no request: the button only calls `onRetry`, which `App` takes from the gate,
 * and the screen goes when the gate shows something else. The picture is exported on its own and
 * needs no props.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { useHideBootSplash } from '../hideBootSplash';

/** The outline of a Material Design Icon (Apache-2.0): see src/design-system/icons/NOTICE.md. */
const crossedOutWifi =
  'M2.28,3L1,4.27L2.47,5.74C2.04,6 1.61,6.29 1.2,6.6L3,9C3.53,8.6 4.08,8.25 4.66,7.93L6.89,10.16C6.15,10.5 5.44,10.91 4.8,11.4L6.6,13.8C7.38,13.22 8.26,12.77 9.2,12.47L11.75,15C10.5,15.07 9.34,15.5 8.4,16.2L12,21L14.46,17.73L17.74,21L19,19.72M12,3C9.85,3 7.8,3.38 5.9,4.07L8.29,6.47C9.5,6.16 10.72,6 12,6C15.38,6 18.5,7.11 21,9L22.8,6.6C19.79,4.34 16.06,3 12,3M12,9C11.62,9 11.25,9 10.88,9.05L14.07,12.25C15.29,12.53 16.43,13.07 17.4,13.8L19.2,11.4C17.2,9.89 14.7,9 12,9Z';

/**
 * The icon's grid of 24 units becomes 72 at scale 3. With offsets of 26 and 25.5 that leaves equal
 * margins on opposite sides of the 124 by 123 canvas: 26 + 72 + 26 and 25.5 + 72 + 25.5. The
 * picture adds nothing to the text, so screen readers skip it.
 */
export const SignalWifiOffImage = () => (
  <Svg aria-hidden width={124} height={123}>
    <Circle cx={62} cy={61.5} r={61.5} fill={colors.gray2} />
    <Path d={crossedOutWifi} fill={colors.white} transform="translate(26 25.5) scale(3)" />
  </Svg>
);

/** Replaces the shop when the phone has no network at the start. */
export function ConnectionErrorScreen({ onRetry }: { onRetry: () => void }) {
  // In the shop `RootStack` makes this call, but it isn't mounted now, so without this line the
  // splash that `App` keeps would stay.
  useHideBootSplash();
  // The inner `Title` only changes the font of the words after "Oops". They are a string in braces
  // because plain JSX text would show `\n` as two characters instead of breaking the line.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={styles.content}>
        <SignalWifiOffImage />
        <Title size={3} role="heading" style={styles.title}>
          Oops<Title style={[styles.title, styles.lightTitle]}>{", looks like\nwe've hit a snag."}</Title>
        </Title>
        <Caption style={styles.text}>
          Cannot connect to the server. Please check your internet connection and retry.
        </Caption>
        <Button
          size="large"
          variant="primary"
          onPress={onRetry}
          style={styles.button}
          textStyle={styles.label}
        >
          RETRY
        </Button>
      </View>
    </ScrollView>
  );
}

/**
 * The bottom padding of 100 belongs to the centred box, so it lifts the visible content by 50.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // With large text the button must still be reachable, so the page scrolls.
  page: { flexGrow: 1, justifyContent: 'center' },
  content: { alignItems: 'center', paddingBottom: 100, paddingHorizontal: 40 },
  title: {
    marginTop: 16,
    marginBottom: 8,
    fontFamily: 'KestrovaCondensedHeavy',
    fontSize: 25,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  lightTitle: { fontFamily: 'KestrovaCondensed', fontWeight: 'normal' },
  text: { paddingHorizontal: 8, fontSize: 15, lineHeight: 20, textAlign: 'center' },
  button: { minWidth: '90%', marginTop: 24, marginBottom: 16 },
  label: { fontSize: 16 },
});
