/*
 * Decides what the vehicle card shows: a skeleton while loading, the vehicle if there is one, and
 * otherwise an invitation to add one. One hook holds the reactions to presses, which report to
 * analytics and then navigate or drop the chosen vehicle. Its busy flag puts a loading indicator
 * in the card, next to the content rather than instead of it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { shopWithoutVehicle } from '@/features/garage/state/chooseVehicle';
import { openGarage } from '@/navigation/openGarage';
import { cardFrame } from './cardFrame';
import { NoVehicleAdded } from './NoVehicleAdded';
import { VehicleAdded } from './VehicleAdded';

interface VehicleCardProps {
  alias?: string;
  /**
   * Decides whether there is a vehicle at all. If it is missing or empty, the card shows
   * `NoVehicleAdded`, even when a year or an image is given.
   */
  vehicleMake?: string;
  vehicleYear?: string;
  vehicleImageURL?: string;
  vehicleDisplayName?: string;
  loading?: boolean;
}

/**
 * The bar for the vehicle has `flex: 1`, so it takes the height that the other bars leave.
 */
const Skeleton = () => (
  <View style={styles.skeleton}>
    <SkeletonBar style={styles.title} />
    <SkeletonBar style={styles.tag} />
    <SkeletonBar style={styles.vehicle} />
    <View style={styles.buttons}>
      <SkeletonBar style={styles.button} />
      <SkeletonBar style={styles.button} />
    </View>
  </View>
);

/**
 * Called when an event is sent, not during a render, so the event names the screen of that moment.
 * Without a current screen, the link name starts with ": ".
 */
const getPageType = () => getCurrentScreen()?.pageType ?? '';

function useVehicleActions() {
  const navigation = useNavigation();
  const [runOne, isBusy] = useOneAtATime();

  // The event follows the `await`, so a change that fails isn't reported as done.
  const removeDefaultVehicle = async () => {
    await shopWithoutVehicle();
    trackEvent('home_shop_without_vehicle_click', {
      customLinkName: `${getPageType()}: Shop Without Vehicle click`,
    });
  };

  return {
    isBusy,
    onPressManageVehicle: () => {
      trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Manage Vehicles' });
      openGarage();
    },
    onPressAddVehicle: () => {
      trackEvent('home_add_vehicle_click', {
        customLinkName: `${getPageType()}: Add Vehicle button click`,
      });
      navigation.navigate('AddVehicleBottomSheet');
    },
    onPressShopWithoutVehicle: () => void runOne(removeDefaultVehicle),
  };
}

/** The default vehicle, or a button to add one. */
export function VehicleCard({ loading = false, alias, ...vehicle }: VehicleCardProps) {
  // Takes the "shop without" handler out of `actions`, because only `VehicleAdded` gets it. What
  // remains is spread into both variants.
  const { isBusy, onPressShopWithoutVehicle, ...actions } = useVehicleActions();
  return (
    <KVPressableCard style={[cardFrame.vehicle, styles.card]}>
      {loading && <Skeleton />}
      {!loading &&
        (vehicle.vehicleMake ? (
          <VehicleAdded
            {...vehicle}
            {...actions}
            vehicleAlias={alias}
            onPressShopWithoutVehicle={onPressShopWithoutVehicle}
          />
        ) : (
          <NoVehicleAdded {...actions} />
        ))}
      <Loading isLoading={isBusy} />
    </KVPressableCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  skeleton: { flex: 1, gap: 12, padding: 16 },
  title: { width: '40%', height: 18 },
  tag: { width: '30%', height: 14 },
  vehicle: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1, height: 40 },
});
