import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVPressableCard';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { useAppDispatch } from '@/core/store/hooks';
import { removeDefaultVehicle } from '@/features/garage/api/vehicleApi';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { cardFrame } from './cardFrame';
import { NoVehicleAdded } from './NoVehicleAdded';
import { VehicleAdded } from './VehicleAdded';

interface VehicleCardProps {
  alias?: string;
  vehicleMake?: string;
  vehicleYear?: string;
  vehicleImageURL?: string;
  vehicleDisplayName?: string;
  loading?: boolean;
}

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

const getPageType = () => getCurrentScreen()?.pageType ?? '';

function useVehicleActions() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [runOne, isBusy] = useOneAtATime();

  const shopWithoutVehicle = async () => {
    const garage = await removeDefaultVehicle();
    trackEvent('home_shop_without_vehicle_click', {
      customLinkName: `${getPageType()}: Shop Without Vehicle click`,
    });
    if (garage) dispatch(setVehicleState({ ...garage, defaultVehicle: null }));
    else await awaitAlert('Kestrova', TRY_AGAIN_LATER);
  };

  return {
    isBusy,
    onPressManageVehicle: () => {
      trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Manage Vehicles' });
      navigation.navigate('Tab', { screen: 'VehicleTab', params: { screen: 'Vehicle' } });
    },
    onPressAddVehicle: () => {
      trackEvent('home_add_vehicle_click', {
        customLinkName: `${getPageType()}: Add Vehicle button click`,
      });
      navigation.navigate('AddVehicleBottomSheet');
    },
    onPressShopWithoutVehicle: () => void runOne(shopWithoutVehicle),
  };
}

/** The vehicle that the customer shops for, or the way to add one. */
export function VehicleCard({ loading = false, alias, ...vehicle }: VehicleCardProps) {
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
