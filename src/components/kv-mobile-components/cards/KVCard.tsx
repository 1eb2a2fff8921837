import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardLook } from './cardLook';

export interface KVCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const KVCard = ({ style, children }: KVCardProps) => (
  <View style={[cardLook, styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({ card: { marginTop: 24 } });
