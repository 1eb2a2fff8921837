import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Title } from '@/components/kv-mobile-components/typography';

interface RewardsSheetProps {
  title: string;
  /** What the keyboard covers, for a sheet with a field. */
  keyboardInset?: number;
  children: ReactNode;
}

/** What the sheets about rewards have in common. */
export function RewardsSheet({ title, keyboardInset = 0, children }: RewardsSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 16 + keyboardInset }]}>
      <Title size={3} role="heading" style={styles.title}>
        {title}
      </Title>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  title: { marginBottom: 16 },
});
