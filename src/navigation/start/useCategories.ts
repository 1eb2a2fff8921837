import { useEffect, useRef } from 'react';
import { getACESEndpointsEnabled, getMonetateFlagsInitialized } from '@/core/configuration/monetateFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { fetchCategories } from '@/features/catalogue/state/shopCategoriesThunks';
import { hasFetchedOtherVehicles } from '@/features/garage/state/vehiclesSlice';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';

/**
 * Loads the shop's categories when it is known which back end serves the catalogue, and again when that changes. Then the
 * garage is loaded first, as the old one lacks vehicle data that the other back end needs.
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
