import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';

/** Reports Home once the start, or a later load of the profile or the configuration, is over. */
export function useHomeTracking(): void {
  const navigation = useNavigation();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const isLoading = useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS, LOADING_TAGS.GLOBAL_CONFIG);
  useCurrentScreenOnReturn(SCREENS.HomeScreen);

  useEffect(() => {
    // Whoever has gone on sees another screen, to which the next events belong.
    if (isLoading || !navigation.isFocused()) return;
    addMonetateEvent('decision');
    void trackScreen(SCREENS.HomeScreen, {}, (view) => addMonetateEvent(view, true));
  }, [isLoading, addMonetateEvent, navigation]);
}
