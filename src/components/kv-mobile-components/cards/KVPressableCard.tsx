import { StyleSheet, View } from 'react-native';
import { NativeTouchable } from '../elements/NativeTouchable';
import { cardLook } from './cardLook';
import type { KVCardProps } from './KVCard';

interface KVPressableCardProps extends KVCardProps {
  /** Without it the card is a plain one. */
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

export function KVPressableCard({
  onPress,
  accessibilityLabel,
  accessibilityHint,
  testID,
  style,
  children,
}: KVPressableCardProps) {
  const look = [cardLook, styles.card, style];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <NativeTouchable
      onPress={onPress}
      attributes={{ accessibilityLabel, accessibilityHint, testID }}
      style={look}
    >
      {children}
    </NativeTouchable>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: 8 } });
