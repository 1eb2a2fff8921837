import { useEffect, useRef } from 'react';
import { getACESEndpointsEnabled, getMonetateFlagsInitialized } from '@/core/configuration/monetateFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { fetchCategories } from '@/features/catalogue/state/shopCategoriesThunks';
import { hasFetchedOtherVehicles } from '@/features/garage/state/vehiclesSlice';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';

/**
 * Asks for the shop's categories as soon as it is decided which back end serves the catalogue, and anew when a later
 * decision names the other one. A garage that was read before comes first: it lacks what the other one goes by.
 */
export function useCategories(): void {
  const dispatch = useAppDispatch();
  const isDecided = useAppSelector(getMonetateFlagsInitialized);
  const isAces = !!useAppSelector(getACESEndpointsEnabled);
  const wasAces = useRef(false);

  useEffect(() => {
    if (!isDecided) return;
    const hasOldGarage = isAces !== wasAces.current && hasFetchedOtherVehicles(getState());
    wasAces.current = isAces;
    const garage = hasOldGarage ? dispatch(fetchVehiclesThunk(false)) : Promise.resolve();
    void garage.then(() => dispatch(fetchCategories()));
  }, [isDecided, isAces, dispatch]);
}
