import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { trackAnalyticsTabChange } from '@/analytics/screens/trackAnalyticsTabChange';
import { TabButtons } from './TabButtons';

type TabRoute = BottomTabBarProps['state']['routes'][number];

export function Tabbar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { addMonetateEvent } = useTrackMonetateEvent();
  const focusedRoute = state.routes[state.index];

  const press = (route: TabRoute) => {
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    // Without its parameters: they would lead back to the screen that the tab was once opened with.
    if (route !== focusedRoute && !defaultPrevented) navigation.navigate(route.name);
    trackAnalyticsTabChange(route, (event) => addMonetateEvent(event, true));
  };

  const options: object = descriptors[focusedRoute?.key ?? '']?.options ?? {};
  if ('tabBarVisible' in options && options.tabBarVisible === false) return null;
  return (
    <TabButtons
      routes={state.routes}
      focusedRoute={focusedRoute}
      onPress={press}
      onLongPress={({ key }) => navigation.emit({ type: 'tabLongPress', target: key })}
    />
  );
}
