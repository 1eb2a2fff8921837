/*
 * Stacks the car animation, a fixed title and a description, centred, for the screen without a
 * vehicle.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { NoVehicleAnimation } from '../drawings/NoVehicleAnimation';

interface NoVehicleSelectedHeaderProps {
  description: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * A string gets the small centred text style. Another node is rendered as it is, so it must bring
 * its own text element, as React Native can't show bare text in a View.
 */
export const NoVehicleSelectedHeader = ({ description, style }: NoVehicleSelectedHeaderProps) => (
  <View style={[styles.root, style]}>
    <NoVehicleAnimation />
    <Title style={styles.title} role="heading">
      No Vehicle Selected
    </Title>
    {typeof description === 'string' ? <Body style={styles.description}>{description}</Body> : description}
  </View>
);

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  title: { marginTop: 16, marginBottom: 10, fontSize: 18, lineHeight: 22 },
  description: { fontSize: 13, textAlign: 'center', color: colors.gray4 },
});
