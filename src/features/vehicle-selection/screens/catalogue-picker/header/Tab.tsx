import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface TabProps {
  label: ReactNode;
  accessibilityLabel: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const Tab = ({ label, accessibilityLabel, selected, disabled, onPress }: TabProps) => (
  <Pressable
    role="tab"
    aria-label={accessibilityLabel}
    aria-selected={selected}
    disabled={disabled}
    android_ripple={{ borderless: true }}
    // After the press, a vehicle type may appear in the same place.
    onPress={ignoreDoubleTap(onPress)}
    style={styles.tab}
  >
    {label}
  </Pressable>
);

const styles = StyleSheet.create({ tab: { alignSelf: 'stretch' } });
