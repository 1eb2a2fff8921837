import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '@/platform/screen-reader';
import { PictureCircle } from '../images/PictureCircle';

interface EmptyListProps {
  picture: ReactNode;
  /** Told to who has just chosen what the list is to show. */
  spoken?: string;
  testID?: string;
  children: ReactNode;
}

/** In place of what a list would show. */
export function EmptyList({ picture, spoken, testID, children }: EmptyListProps) {
  useEffect(() => {
    if (spoken) announce(spoken);
  }, [spoken]);
  return (
    <View style={styles.state}>
      <PictureCircle testID={testID}>{picture}</PictureCircle>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ state: { alignItems: 'center', gap: 16, padding: 32 } });
