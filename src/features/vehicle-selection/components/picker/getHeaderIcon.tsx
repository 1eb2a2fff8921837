import { Pressable, StyleSheet } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

/** The first step has a close icon, the others a back arrow. `name` is the step's name in analytics. */
export const getHeaderIcon = (isFirst: boolean, onPress: () => void, name: string) => (
  <Pressable
    role="button"
    aria-label={isFirst ? 'Close' : 'Go back'}
    onPress={ignoreDoubleTap(() => {
      trackEvent(`${name}_back_click`);
      onPress();
    })}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <SharedIcon
      icon={isFirst ? KVIconList.closeAndroid : KVIconList.arrowBackAndroid}
      size={isFirst ? 26 : 24}
      color={colors.orange2}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
