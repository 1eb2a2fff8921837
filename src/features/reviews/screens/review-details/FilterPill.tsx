import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Caption } from '@/components/kv-mobile-components/typography';
import { kebabCase } from '@/core/formatters';
import { keepFocus } from '@/platform/screen-reader';

interface FilterPillProps {
  filterName: string;
  onFilterPillPress: () => void;
  /** For "Clear All", which isn't a filter itself. */
  hideIcon?: boolean;
}

export function FilterPill({ filterName, onFilterPillPress, hideIcon = false }: FilterPillProps) {
  const press = () => {
    const restoreFocus = keepFocus();
    onFilterPillPress();
    restoreFocus();
  };
  return (
    <Pressable
      testID={`pill-button-${kebabCase(filterName)}`}
      role="button"
      aria-label={hideIcon ? filterName : `Remove ${filterName}`}
      hitSlop={slop}
      onPress={press}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <Caption>{filterName}</Caption>
      {!hideIcon && <SharedIcon icon={KVIconList.closeAndroid} size={14} color={colors.gray6} />}
    </Pressable>
  );
}

const slop = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: colors.gray2,
  },
  pressed: { backgroundColor: colors.gray8 },
});
