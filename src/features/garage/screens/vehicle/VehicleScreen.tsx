/*
 * Lays out the garage's main screen: the default vehicle, the maintenance cards and the list of
 * vehicles, under a header that follows the scrolling. The vehicles come from the store, and
 * `useVehicleScreen` supplies the handlers and the state of the menu. A press in the list or the
 * menu changes the store, and the new default vehicle then flows back down as props. Until it is
 * known who the visitor is, a skeleton takes the place of the content.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import {
  interpolatedAnimationHandler,
  StickyHeader,
} from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import { LOADING_TAGS } from '@/core/constants';
import { visitorSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { GarageContent, GarageSkeleton, GarageReader } from '../../components/GarageContent';
import { NoVehicleSelected } from '../../components/no-vehicle/NoVehicleSelected';
import { useGarageSignIn } from '../../components/useGarageSignIn';
import { VehicleList } from '../../components/vehicle-list/VehicleList';
import { VehicleMenu } from '../../components/vehicle-menu/VehicleMenu';
import { toVehicleParams } from '../../state/garageRoutes';
import { getVehiclesState } from '../../state/vehiclesSlice';
import { DeletedVehicleGuard } from './DeletedVehicleGuard';
import { MaintenanceCards } from './MaintenanceCards';
import { useVehicleScreen, type VehicleNavigation } from './useVehicleScreen';
import { VehicleHeader } from './VehicleHeader';

export function VehicleScreen({ navigation }: { navigation: VehicleNavigation }) {
  // Shared with `useVehicleScreen`, which scrolls back to the top after a change of vehicle. It is
  // null while the skeleton is shown.
  const scroller = useRef<ScrollView>(null);
  // The scroll handler and the sticky header get the same shared value, so scrolling doesn't have
  // to render this screen again.
  const scrolled = useSharedValue(0);
  const visitor = useAppSelector(visitorSelector);
  const isLoggedIn = visitor === 'signedIn';
  const { defaultVehicle, vehicles } = useAppSelector(getVehiclesState);
  const isChanging = useIsLoading(LOADING_TAGS.GLOBAL_PROFILE_UPDATE);
  const screen = useVehicleScreen(navigation, scroller);
  // Two kinds of work block the screen: a profile update, known from the store's loading tags, and
  // an action from the menu. Either one is enough to show `Loading`.
  const isBusy = isChanging || screen.isProcessing;
  const { signIn, signUp, signInOrCreate } = useGarageSignIn('Manage Vehicle Screen');

  const { aliasName, make = '', model = '' } = defaultVehicle ?? {};
  // With `||`, an empty alias falls back to make and model, such as "Toyota Camry". `??` would
  // keep the empty alias and leave the header blank.
  const headerTitle = aliasName || `${make} ${model}`;

  // `GarageReader` and the guard stand outside the branch on `visitor`, so they are mounted even
  // while the skeleton is shown. The menu exists only while a vehicle is set for it; an empty
  // `vehicles` list tells it that this vehicle is the last one. Guests get no mileage in the
  // header.
  return (
    <View style={styles.root}>
      <StickyHeader headerTitle={headerTitle} animationValue={scrolled} />
      {/* The content depends on whether the customer is signed in. */}
      {visitor === 'unknown' ? (
        <GarageSkeleton />
      ) : (
        <GarageContent
          empty={
            <ScrollView contentContainerStyle={styles.content}>
              <NoVehicleSelected />
            </ScrollView>
          }
        >
          <ScrollView
            ref={scroller}
            onScroll={interpolatedAnimationHandler(scrolled)}
            scrollEventThrottle={16}
            contentContainerStyle={styles.content}
          >
            <VehicleHeader
              {...(defaultVehicle && toVehicleParams(defaultVehicle))}
              headerTitle={headerTitle}
              estimatedMileage={isLoggedIn ? defaultVehicle?.maintenance.currentMileage : undefined}
              showAddVehicleDetails={isLoggedIn}
              onAddVehicleDetails={screen.onAddVehicleDetails}
              onMenuPress={() => defaultVehicle && screen.openMenu(defaultVehicle)}
            />
            <MaintenanceCards
              isLoggedIn={isLoggedIn}
              isShoppingWithoutVehicle={!defaultVehicle}
              onServiceHistoryPress={screen.onServiceHistoryPress}
              onRepairHelpPress={screen.onRepairHelpPress}
              onSignUpPress={signUp}
              onSignInPress={signIn}
              onSignInOrCreatePress={signInOrCreate}
            />
            <VehicleList vehicles={vehicles} onCellPress={screen.onCellPress} onMenuPress={screen.openMenu} />
          </ScrollView>
        </GarageContent>
      )}
      <GarageReader />
      <DeletedVehicleGuard navigation={navigation} />
      {screen.menuVehicle && (
        <VehicleMenu
          vehicle={screen.menuVehicle}
          isDefaultVehicle={defaultVehicle?.vehicleId === screen.menuVehicle.vehicleId}
          isLastVehicle={vehicles.length === 0}
          isLoggedIn={isLoggedIn}
          navigation={navigation}
          {...screen.menuCallbacks}
        />
      )}
      <Loading isLoading={isBusy} />
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the screen, while longer content can still scroll.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
});
