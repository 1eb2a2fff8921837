import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { HomeRoutes } from '../routes';
import { ChosenVehicle } from './ChosenVehicle';
import { HomePage } from './HomePage';

/** Stands in for Home until it is built. */
export function UpcomingHomeScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<HomeRoutes, 'Home'>>();
  const modalScreenName = params?.modalScreenName;

  // A link asked for a screen on top of Home.
  useEffect(() => {
    if (!modalScreenName) return;
    navigation.dispatch(CommonActions.navigate(modalScreenName));
    navigation.dispatch(CommonActions.setParams({ modalScreenName: undefined }));
  }, [modalScreenName, navigation]);

  return (
    <HomePage>
      <ChosenVehicle />
    </HomePage>
  );
}
