import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, type KVIconList } from '@/components/kv-mobile-components';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';

interface FilterHeaderProps {
  icon: KVIconList;
  size: number;
  name: string;
  testID: string;
  onPress: () => void;
  children?: ReactNode;
}

/** A header with a close or back button at the left, and a title in the middle. */
export const FilterHeader = ({ icon, size, name, testID, onPress, children }: FilterHeaderProps) => (
  <View style={styles.header}>
    {children}
    <HeaderIcon
      icon={icon}
      size={size}
      color={colors.black}
      aria-label={name}
      testID={testID}
      onPress={onPress}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    paddingHorizontal: 56,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  button: {
    position: 'absolute',
    left: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
});
