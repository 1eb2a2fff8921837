/*
 * Draws a row of tab buttons from a list of routes, without a navigator. The caller says which
 * route is focused and gets the pressed one back through the callbacks; without callbacks the
 * buttons still draw and a press does nothing. The route's name supplies the icon, the label and
 * the React key, so a name may occur only once in the list.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { AccountIcon, HomeIcon, ShopIcon, StoreIcon, VehicleIcon } from './tabIcons';

export const TAB_BAR_PADDING_TOP = 8;

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on the fallback below.
 * `AccountTab` has no entry and gets its icon from that fallback, as does an unknown name.
 */
const icons: Partial<Record<string, typeof HomeIcon>> = {
  HomeTab: HomeIcon,
  ShopTab: ShopIcon,
  StoreTab: StoreIcon,
  VehicleTab: VehicleIcon,
};
const getTabIcon = (routeName: string) => icons[routeName] ?? AccountIcon;

interface TabButtonsProps<Route> {
  routes: readonly Route[];
  /**
   * Compared by identity, so it must be an element of `routes`. An equal copy would leave every
   * button unfocused.
   */
  focusedRoute?: Route;
  onPress?: (route: Route) => void;
  onLongPress?: (route: Route) => void;
}

/** What there is to see of the tab bar. */
export function TabButtons<Route extends { name: string }>({
  routes,
  focusedRoute,
  onPress,
  onLongPress,
}: TabButtonsProps<Route>) {
  const { bottom } = useSafeAreaInsets();
  // The items already have 8 of padding at the bottom, so the bar adds only the rest of the inset:
  // with an inset of 34 it adds 26, and with 0 it adds 0 instead of -8.
  return (
    <View
      role="navigation"
      style={[styles.bar, { paddingBottom: Math.max(0, bottom - TAB_BAR_PADDING_TOP) }]}
    >
      {routes.map((route) => {
        const isFocused = route === focusedRoute;
        const Icon = getTabIcon(route.name);
        return (
          <TouchableOpacity
            key={route.name}
            accessibilityRole="button"
            // A browser says it by the first, a phone by the second.
            aria-current={isFocused ? 'page' : undefined}
            accessibilityState={{ selected: isFocused }}
            onPress={() => onPress?.(route)}
            onLongPress={() => onLongPress?.(route)}
            style={styles.item}
          >
            <View style={styles.icon}>
              <Icon isFocused={isFocused} />
            </View>
            <Caption allowFontScaling={false} style={[styles.label, isFocused && styles.focusedLabel]}>
              {route.name.replace('Tab', '')}
            </Caption>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: colors.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.gray3,
  },
  item: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: TAB_BAR_PADDING_TOP },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  label: { height: 16, lineHeight: 16, textAlign: 'center', color: colors.gray5 },
  focusedLabel: { color: colors.orange1, fontWeight: '500' },
});
