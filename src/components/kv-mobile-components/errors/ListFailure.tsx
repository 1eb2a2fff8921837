import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { useOnReconnect } from '@/platform/network-state/useOnReconnect';
import { keepFocus } from '@/platform/screen-reader';
import { colors } from '../colors/colors';
import { LinkButton } from '../elements/LinkButton';
import { useIsStacked } from '../hooks/useIsStacked';
import { Body } from '../typography';

interface ListFailureProps {
  text?: string;
  onRetry: () => void;
  /** Whether the parent already has the margins. */
  isInset?: boolean;
  /** Not announced to screen readers, and no retry by itself. For a failure that another `ListFailure` already reports. */
  isSilent?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Names the part of a list that failed to load; the rest stays. Retries by itself once the network is back. */
export function ListFailure({
  text = TRY_AGAIN_LATER,
  onRetry,
  isInset = false,
  isSilent = false,
  style,
}: ListFailureProps) {
  useSpokenAlert(!isSilent && text);
  useOnReconnect(() => {
    if (!isSilent) onRetry();
  });
  const isStacked = useIsStacked();
  const retry = () => {
    const goOn = keepFocus();
    onRetry();
    goOn();
  };
  return (
    <View
      role={isSilent ? undefined : 'alert'}
      style={[styles.line, isStacked && styles.column, !isInset && styles.margins, style]}
    >
      <Body style={!isStacked && styles.text}>{text}</Body>
      <LinkButton title="Try again" color={colors.black} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  column: { flexDirection: 'column', alignItems: 'flex-start', gap: 0 },
  margins: { paddingHorizontal: 16 },
  text: { flex: 1 },
});
