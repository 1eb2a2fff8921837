/*
 * Connects the cards of Home to the app's state. Selectors supply the customer, the rewards
 * account, the preferred store and the default vehicle, and the components here turn them into
 * props or decide to show nothing. The store and the vehicle follow one rule: known data stays
 * visible, loading without data gives a loading card, and a state that isn't known gives no card,
 * so that a customer isn't told to choose something they may already have. The savings card reads
 * no state and only handles its press.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { trackCircularClick } from '@/analytics/payloads/circularClick';
import { SCREENS } from '@/analytics/screens/screens';
import { getStandaloneLinkingEnabled } from '@/core/configuration/globalConfig';
import { USER_TYPE } from '@/core/constants';
import { customerInfoSelector, loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import { getDefaultVehicle, isGarageSettled, isGarageUnknown } from '@/features/garage/state/vehiclesSlice';
import { getPreferredStore, isStoreSettled } from '@/features/stores/state/storesSlice';
import type { HomeRoutes } from '@/navigation/routes';
import { StoreCard } from '../cards/StoreCard';
import { UserCard } from '../cards/UserCard';
import { VehicleCard } from '../cards/VehicleCard';
import { StoreSavingsCard } from '../StoreSavingsCard';

/** False also for an account that hasn't loaded yet. */
const isAccount = (userType: number) => userType !== USER_TYPE.GUEST;

export function CSUserCard() {
  const visitor = useAppSelector(visitorSelector);
  const { firstName, userType: text } = useAppSelector(customerInfoSelector);
  const rewards = useAppSelector(loyaltyAccountSelector);
  const isLoading = useIsCustomerLoading();
  const canLinkRewards = useAppSelector(getStandaloneLinkingEnabled);
  // The cases of `USER_TYPE` are compared as numbers with strict equality, so the stored value is
  // converted once here.
  const userType = Number(text);

  if (visitor === 'guest') return <UserCard userType={USER_TYPE.GUEST} />;
  // Guests have already returned above, so a guest type here belongs to a customer whose profile
  // isn't there yet. Without this line, a signed-in customer would briefly get the invitation for
  // guests.
  if (!isAccount(userType)) return isLoading ? <UserCard loading /> : null;
  if (userType === USER_TYPE.TARNEX_USER && !canLinkRewards) return null;
  // Without this case, a missing rewards account would show a balance of 0 during loading. An
  // account that is already there stays visible during a reload.
  if (userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED && isLoading && !rewards)
    return <UserCard loading />;
  return <UserCard name={firstName} userType={userType} balance={rewards?.rewardBalance} />;
}

/**
 * The customer is signed in, but their profile couldn't be loaded. So it isn't known whether they have a store or a
 * vehicle.
 */
const isCustomerUnknown = (state: RootState) =>
  visitorSelector(state) === 'signedIn' && !isAccount(Number(customerInfoSelector(state).userType));

/** A known store or vehicle stays visible while the profile reloads. */
export function CSStoreCard() {
  const store = useAppSelector(getPreferredStore);
  const isLoading = useIsCustomerLoading();
  const isUnknown = useAppSelector((state) => isCustomerUnknown(state) || !isStoreSettled(state));
  // All three conditions are needed to hide the card. With no store, no loading and a settled,
  // known state, the card appears and offers to choose a store.
  if (!store && !isLoading && isUnknown) return null;
  return <StoreCard loading={isLoading && !store} preferredStore={store} />;
}

export function CSVehicleCard() {
  const vehicle = useAppSelector(getDefaultVehicle);
  const isLoading = useIsCustomerLoading();
  const isUnknown = useAppSelector(
    (state) => isCustomerUnknown(state) || isGarageUnknown(state) || !isGarageSettled(state),
  );
  // A vehicle without a display name is treated like no vehicle. If the garage is known to be
  // empty, the card is drawn without vehicle details.
  if (!vehicle?.displayName) return isUnknown && !isLoading ? null : <VehicleCard loading={isLoading} />;
  const { aliasName, imageURL, make, year, displayName } = vehicle;
  return (
    <VehicleCard
      alias={aliasName}
      vehicleImageURL={imageURL}
      vehicleMake={make}
      vehicleYear={year}
      vehicleDisplayName={displayName}
    />
  );
}

/**
 * The click event gets the screen's fields without `name`, which is split off here.
 */
const { name: _, ...home } = SCREENS.HomeScreen;

export function CSStoreSavingsCard() {
  const navigation = useNavigation<StackNavigationProp<HomeRoutes>>();
  const openWeeklyAd = () => {
    trackCircularClick(home);
    navigation.navigate('StoreSavingsHome', { currentTab: 'HomeTab' });
  };
  return <StoreSavingsCard onPress={openWeeklyAd} />;
}
