import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Title } from '@/components/kv-mobile-components/typography';

interface RewardsSheetProps {
  title: string;
  /** What the keyboard covers, for a sheet with a field. */
  keyboardInset?: number;
  children: ReactNode;
}

/** What the sheets about rewards have in common. */
export function RewardsSheet({ title, keyboardInset = 0, children }: RewardsSheetProps) {
  return (
    <SheetScrollView spaceBelow={16 + keyboardInset} contentContainerStyle={styles.sheet}>
      <Title size={3} role="heading" style={styles.title}>
        {title}
      </Title>
      {children}
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  title: { marginBottom: 16 },
});
