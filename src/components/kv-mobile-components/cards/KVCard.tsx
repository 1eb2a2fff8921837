import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../colors/colors';
import { cardLook } from './cardLook';

export interface KVCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const KVCard = ({ style, children }: KVCardProps) => (
  <View style={[cardLook, styles.card, style]}>{children}</View>
);

// It stands on white, where its shadow alone leaves the upper edge open.
const styles = StyleSheet.create({ card: { marginTop: 24, borderWidth: 1, borderColor: colors.gray2 } });
