import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '@/platform/screen-reader';
import { PictureCircle } from '../images/PictureCircle';

interface EmptyListProps {
  picture: ReactNode;
  /** Announced to screen readers after a filter was selected. */
  announcement?: string;
  testID?: string;
  children: ReactNode;
}

/** The empty state of a list. */
export function EmptyList({ picture, announcement, testID, children }: EmptyListProps) {
  useEffect(() => {
    if (announcement) announce(announcement);
  }, [announcement]);
  return (
    <View style={styles.state}>
      <PictureCircle testID={testID}>{picture}</PictureCircle>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ state: { alignItems: 'center', gap: 16, padding: 32 } });
