/*
 * Lays out an icon, a text and a caret in one pressable row. Screen readers get the `aria-label`,
 * or the visible text if there is none.
 */
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';

interface IndicatorFooterButtonProps {
  /**
   * A finished element, not a component, so the caller sets its props.
   */
  Icon: ReactElement;
  text: string;
  'aria-label'?: string;
  onPress: () => void;
}

/** A wide button below the status of a shipment. */
export const IndicatorFooterButton = ({
  Icon,
  text,
  'aria-label': label = text,
  onPress,
}: IndicatorFooterButtonProps) => (
  <TouchableOpacity accessibilityRole="button" aria-label={label} onPress={onPress} style={styles.row}>
    {Icon}
    <Title color={colors.gray6} style={styles.text}>
      {text}
    </Title>
    <SharedIcon icon={KVIconList.caretRight} size={24} color={colors.gray6} />
  </TouchableOpacity>
);

/**
 * The text takes the spare width and so pushes the caret to the right edge. Each row brings its
 * own top border, so stacked rows need no divider between them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
  },
  text: { flex: 1 },
});
