/*
 * Renders one row for a search term, with a large touch area for searching and an optional icon
 * button beside it. The two are siblings, so pressing the icon does not also start the search.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';

interface TermRowProps {
  /**
   * Read out by screen readers in place of the children, which may split the term into several
   * styled pieces.
   */
  term: string;
  hint?: string;
  onPress: () => void;
  /** An icon button at the end of the row. */
  endButton?: Omit<ComponentProps<typeof HeaderIcon>, 'color' | 'style'> | false;
  /** The visible text of the term. */
  children: ReactNode;
}

/** A search term. A press searches for it. */
export const TermRow = ({ term, hint, onPress, endButton, children }: TermRowProps) => (
  <View style={styles.row}>
    <NativeTouchable
      onPress={onPress}
      style={styles.term}
      attributes={{ accessibilityRole: 'button', accessibilityLabel: term, accessibilityHint: hint }}
    >
      {children}
    </NativeTouchable>
    {endButton && <HeaderIcon {...endButton} color={colors.gray5} style={styles.end} />}
  </View>
);

/**
 * The end button has a fixed size of 52 by 48, and the term takes the remaining width. The text
 * can therefore not push the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  term: { flex: 1, justifyContent: 'center', minHeight: 48, paddingHorizontal: 16 },
  end: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
});
