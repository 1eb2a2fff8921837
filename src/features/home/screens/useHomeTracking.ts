import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';

/** Tracks a view of Home after the start, and after each later load of the profile or the configuration. */
export function useHomeTracking(): void {
  const navigation = useNavigation();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const isLoading = useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS, LOADING_TAGS.GLOBAL_CONFIG);
  useCurrentScreenOnReturn(SCREENS.HomeScreen);

  useEffect(() => {
    // If another screen is in front, the next events belong to that one.
    if (isLoading || !navigation.isFocused()) return;
    addMonetateEvent('decision');
    void trackScreen(SCREENS.HomeScreen, {}, (view) => addMonetateEvent(view, true));
  }, [isLoading, addMonetateEvent, navigation]);
}
