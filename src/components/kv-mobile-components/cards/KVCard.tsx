import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../colors/colors';
import { NativeTouchable } from '../elements/NativeTouchable';

interface KVCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const KVCard = ({ style, children }: KVCardProps) => (
  <View style={[styles.all, styles.card, style]}>{children}</View>
);

interface KVPressableCardProps extends KVCardProps {
  /** Without it, the card isn't pressable. */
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
  const cardStyle = [styles.all, styles.pressable, style];
  if (!onPress) return <View style={cardStyle}>{children}</View>;
  return (
    <NativeTouchable
      onPress={onPress}
      attributes={{ accessibilityLabel, accessibilityHint, testID }}
      style={cardStyle}
    >
      {children}
    </NativeTouchable>
  );
}

const styles = StyleSheet.create({
  all: {
    marginHorizontal: 16,
    paddingBottom: 12,
    borderRadius: 2,
    backgroundColor: colors.white,
    elevation: 2,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.4,
    shadowRadius: 1,
  },
  // On a white background, the shadow alone leaves the upper edge invisible.
  card: { marginTop: 24, borderWidth: 1, borderColor: colors.gray2 },
  pressable: { marginVertical: 8 },
});
