/*
 * Draws the name of a tab with an optional round badge beside it. The count decides whether there
 * is a badge, which number it shows and whether a plus icon sits on its corner. Focus changes only
 * the colours of the badge.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { Add, Icon, Text } from '@/design-system';

/**
 * A count of 99 shows as 99 without a plus. A count of 120 shows as 99 with one.
 */
const MAX_COUNT = 99;

interface TabBarLabelProps {
  children: string;
  /**
   * Null, undefined and 0 all hide the badge. The `!!` matters for 0, which React Native would
   * otherwise try to render as text outside a `Text`.
   */
  count?: number | null;
  focused: boolean;
}

/** The name of a tab and the number of its items. */
export const TabBarLabel = ({ children, count, focused }: TabBarLabelProps) => (
  <View style={styles.row}>
    <Text size="087" weight="medium" align="center">
      {children}
    </Text>
    {!!count && (
      <View style={[styles.badge, focused && styles.focused]}>
        <Text
          size="075"
          weight="medium"
          color={focused ? 'on-primary' : 'foreground'}
          attributes={{ maxFontSizeMultiplier: MAX_FONT_SCALE }}
        >
          {Math.min(count, MAX_COUNT)}
        </Text>
        {count > MAX_COUNT && (
          <View style={styles.plus}>
            <Icon svg={Add} size={2} color="on-accent" />
          </View>
        )}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Without `maxWidth`, phones push the number off the screen.
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 23,
    height: 23,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.black,
    backgroundColor: colors.white,
  },
  focused: { backgroundColor: colors.black },
  plus: {
    position: 'absolute',
    top: -6,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: colors.orange2,
  },
});
