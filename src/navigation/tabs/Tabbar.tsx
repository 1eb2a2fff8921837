/*
 * Draws the bottom tab bar and turns presses into navigation and analytics. The navigator passes
 * in its state, and the focused route is the one at `state.index`. A press goes through `press`,
 * which first lets listeners object, then switches the tab and finally tracks the press. The
 * options of the focused screen can hide the whole bar.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, type TextStyle, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { trackAnalyticsTabChange } from '@/analytics/screens/trackAnalyticsTabChange';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { createVariants } from '@/design-system/theme/variants';
import { AccountIcon, HomeIcon, ShopIcon, StoreIcon, VehicleIcon } from './tabIcons';

export const TAB_BAR_PADDING_TOP = 8;
const LONG_PRESS_MS = 3000;

/**
 * Taken from the navigator's props, so that it follows the type of the library.
 */
type TabRoute = BottomTabBarProps['state']['routes'][number];

const icons: Partial<Record<string, typeof HomeIcon>> = {
  HomeTab: HomeIcon,
  ShopTab: ShopIcon,
  StoreTab: StoreIcon,
  VehicleTab: VehicleIcon,
};
const getLabel = createVariants<TextStyle, { fontSize: number }>((style) => style);

/**
 * `AccountTab` isn't in the map and relies on this fallback, as does an unknown name.
 */
const getTabIcon = (routeName: string) => icons[routeName] ?? AccountIcon;

export function Tabbar({ state, descriptors, navigation }: BottomTabBarProps) {
  // The label size below is a twentieth of the window's width, rounded down and at most 12: a
  // width of 390 gives 19 and so 12, a width of 200 gives 10. From 240 upwards it stays at 12.
  const { bottom } = useSafeAreaInsets();
  // A browser's zoom leaves less width for each label.
  const fontSize = Math.min(12, Math.floor(useWindowDimensions().width / 20));
  const { addMonetateEvent } = useTrackMonetateEvent();
  const focusedRoute = state.routes[state.index];

  const press = (route: TabRoute, isFocused: boolean) => {
    // A custom tab bar has to emit this event itself, or the `tabPress` listeners of the screens
    // hear nothing. `canPreventDefault` is what lets a listener set `defaultPrevented`.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    // Without the route's parameters, which would open the screen that the tab was first opened with.
    if (!isFocused && !defaultPrevented) navigation.navigate(route.name);
    // Runs for each press, also on the focused tab or when a listener has prevented the switch.
    // The last argument says only that the tab wasn't focused before the press, not that the
    // switch took place.
    trackAnalyticsTabChange(route, (event) => addMonetateEvent(event, true), !isFocused);
  };

  // The type is widened to `object` so that `in` can look for an option that needn't be in the
  // library's types. Only an explicit `false` hides the bar; a missing descriptor or option shows
  // it. The return has to stay below the hooks, which must run on each render.
  const options: object = descriptors[focusedRoute?.key ?? '']?.options ?? {};
  if ('tabBarVisible' in options && options.tabBarVisible === false) return null;
  // The items bring 8 of bottom padding themselves, so an inset of 34 adds 26 here, and an inset
  // below 8 adds nothing.
  return (
    <View
      role="navigation"
      style={[styles.bar, { paddingBottom: Math.max(0, bottom - TAB_BAR_PADDING_TOP) }]}
    >
      {state.routes.map((route) => {
        // Comparing by identity works because `focusedRoute` comes from this same array.
        const isFocused = route === focusedRoute;
        const Icon = getTabIcon(route.name);
        return (
          <TouchableOpacity
            key={route.key}
            accessibilityRole="button"
            // Browsers need `aria-current`, phones `accessibilityState`.
            aria-current={isFocused ? 'page' : undefined}
            accessibilityState={{ selected: isFocused }}
            onPress={() => press(route, isFocused)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            // A long press does nothing. After the default half second, a busy phone may take a short press for a long one.
            delayLongPress={LONG_PRESS_MS}
            style={styles.item}
          >
            <View style={styles.icon}>
              <Icon isFocused={isFocused} />
            </View>
            <Caption
              allowFontScaling={false}
              style={[styles.label, getLabel({ fontSize }), isFocused && styles.focusedLabel]}
            >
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
