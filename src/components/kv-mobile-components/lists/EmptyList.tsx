import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureCircle } from '../images/PictureCircle';

/** In place of what a list would show. */
export const EmptyList = ({ picture, children }: { picture: ReactNode; children: ReactNode }) => (
  <View style={styles.state}>
    <PictureCircle>{picture}</PictureCircle>
    {children}
  </View>
);

const styles = StyleSheet.create({ state: { alignItems: 'center', gap: 16, padding: 32 } });
