import { type NavigationProp, type ParamListBase, useRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import HeaderRightButtons, {
  type HeaderRightButtonsProps,
} from '@/components/kv-mobile-components/header/HeaderRightButtons';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { withReducedMotion } from './animations';
import { BarHeader } from './BarHeader';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'goBack'>;

/** Events without data. */
type BackEvent = 'Event_go_back' | `${string}_back_click`;

interface ScreenOptionsSettings {
  /** Reported when the customer goes back. */
  analyticsEventName?: BackEvent;
  headerRightButtons?: HeaderRightButtonsProps;
}

function BackButton({ navigation, eventName }: { navigation: Navigation; eventName: BackEvent }) {
  const { key } = useRoute();
  if (navigation.getState()?.routes[0]?.key === key) return null;
  const goBack = () => {
    trackEvent(eventName);
    navigation.goBack();
  };
  return <HeaderIcon icon={KVIconList.arrowBackAndroid} size={24} aria-label="Go back" onPress={goBack} />;
}

/** The header of most screens, with a back button and the cart. */
export const getScreenOptions = (
  navigation: Navigation,
  { analyticsEventName = 'Event_go_back', headerRightButtons }: ScreenOptionsSettings = {},
): StackNavigationOptions => ({
  animation: withReducedMotion(),
  header: (props) => <BarHeader {...props} />,
  headerLeft: () => <BackButton navigation={navigation} eventName={analyticsEventName} />,
  headerRight: () => <HeaderRightButtons {...headerRightButtons} />,
  // As in the app's own headers.
  headerTitleAlign: 'center',
  headerTitleStyle: { fontSize: 20, fontWeight: '500', letterSpacing: -0.4 },
  // The header's height is fixed.
  headerTitleAllowFontScaling: false,
  headerTitleContainerStyle: headerRightButtons && { marginRight: 30 },
  headerBackButtonDisplayMode: 'minimal',
});
