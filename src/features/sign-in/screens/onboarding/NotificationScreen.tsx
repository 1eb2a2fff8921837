/*
 * Draws a card on a dimmed backdrop that offers to turn on push notifications. Both buttons record
 * an analytics event and then leave the screen, and the accepting one also starts the permission
 * request after going back. The screen keeps no state and hands no result to the one before it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { trackEvent } from '@/analytics';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { colors, KVCard, LinkButton } from '@/components/kv-mobile-components';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { requestNotificationPermission } from '@/platform/notification-permission';

/**
 * Decorative, so it is hidden from screen readers; the heading and text below it carry the
 * message. The view box equals the width and height, so one drawing unit is one layout unit: the
 * outer rectangle runs from x 30 to 230 and leaves 30 free on both sides of the 260.
 */
const Picture = () => (
  <Svg width={260} height={115} viewBox="0 0 260 115" aria-hidden>
    <Rect x={30} y={30} width={200} height={60} rx={10} fill={colors.gray1} />
    <Circle cx={64} cy={60} r={18} fill={colors.orange2} />
    <Path d="M56 66h16l-2-4v-6a6 6 0 0 0-12 0v6zM61 69a3 3 0 0 0 6 0z" fill={colors.white} />
    <Rect x={94} y={46} width={112} height={8} rx={4} fill={colors.gray3} />
    <Rect x={94} y={64} width={80} height={8} rx={4} fill={colors.gray2} />
  </Svg>
);

/** Asks whether the shop may send push messages. */
export function NotificationScreen({ navigation }: StackScreenProps<RootRoutes, 'Notification'>) {
  const enable = () => {
    trackEvent('enable_Notification');
    navigation.goBack();
    // Not awaited, so the screen closes without waiting for the customer's answer. The `catch`
    // sends a failed request to the error report; without it the rejection would go unhandled.
    requestNotificationPermission().catch(notifyAboutError);
  };
  const dismiss = () => {
    trackEvent('maybe_Later');
    navigation.goBack();
  };
  return (
    <View style={styles.backdrop}>
      <KVCard style={styles.card}>
        <Picture />
        <Subtitle size={2} bold role="heading">
          STAY CONNECTED
        </Subtitle>
        <Body style={styles.text}>Get push notifications with can’t miss deals, exclusive offers & more</Body>
        <Button size="large" onPress={enable} style={styles.button}>
          ENABLE NOTIFICATION
        </Button>
        <LinkButton title="Maybe Later" onPress={dismiss} style={styles.later} />
      </KVCard>
    </View>
  );
}

/**
 * `minHeight` lets the card grow with larger text, and `space-evenly` shares out whatever height
 * is left over.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: { minHeight: 380, alignItems: 'center', justifyContent: 'space-evenly', padding: 16 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
  later: { minHeight: 44, justifyContent: 'center' },
});
