import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Title } from '../typography';
import { SheetScrollView } from './SheetScrollView';

interface TitledSheetProps {
  title: string;
  /** What the keyboard covers, for a sheet with a field. */
  keyboardInset?: number;
  children: ReactNode;
}

/** What a route that looks like a sheet holds where it begins with a title. */
export function TitledSheet({ title, keyboardInset = 0, children }: TitledSheetProps) {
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
