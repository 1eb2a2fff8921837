import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useForm, useWatch } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { isRefused } from '@/core/http/serviceErrors';
import { inTime, PATIENCE_FOR_CHECKS_MS } from '@/core/inTime';
import { watchSession } from '@/core/session/watchSession';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { whenFocused } from '@/navigation/whenFocused';
import { showAlert } from '@/platform/alert';
import { editVehicle } from '../../api/vehicleApi';
import { type GarageRoutes, toServicedVehicle } from '../../state/garageRoutes';
import { findVehicle, updateVehicleDetails } from '../../state/vehiclesSlice';
import { fetchVehiclesThunk, readGarageAgain } from '../../state/vehicleThunks';
import {
  applyChanges,
  toFormValues,
  vehicleDetailsSchema,
  type VehicleDetailsValues,
} from './vehicleDetailsForm';

export type VehicleDetailsProps = StackScreenProps<GarageRoutes, 'VehicleDetails'>;

export function useVehicleDetails({ navigation, route }: VehicleDetailsProps) {
  const { vehicle, nextRoute } = route.params;
  const dispatch = useAppDispatch();
  const [runOne, isSaving] = useOneAtATime();
  const form = useForm<VehicleDetailsValues>({
    resolver: zodResolver(vehicleDetailsSchema),
    reValidateMode: 'onSubmit',
    defaultValues: toFormValues(vehicle),
  });
  const values = useWatch({ control: form.control });

  const save = form.handleSubmit((newValues) =>
    runOne(async () => {
      const session = watchSession();
      // Without an answer the vehicle is saved as it was last seen.
      await inTime(readGarageAgain(), { patienceMs: PATIENCE_FOR_CHECKS_MS }).catch(() => {});
      const newest = findVehicle(getState(), vehicle.vehicleId) ?? vehicle;
      const edited = applyChanges(vehicle, newest, newValues);
      try {
        await editVehicle(edited);
      } catch (error) {
        if (isRefused(error)) await dispatch(fetchVehiclesThunk(false));
        // Whoever was signed out meanwhile has been told, and so has whoever has no such vehicle any more.
        if (!session.isOver() && findVehicle(getState(), vehicle.vehicleId))
          showAlert('Kestrova', TRY_AGAIN_LATER);
        return undefined;
      }
      dispatch(updateVehicleDetails(edited));
      whenFocused(navigation, () => {
        if (nextRoute) navigation.replace(nextRoute, toServicedVehicle(edited));
        else navigation.goBack();
      });
      return stayBusy();
    }),
  );

  return {
    form,
    vehicle,
    save: () => void save(),
    isSaving,
    isComplete: vehicleDetailsSchema.safeParse(values).success,
  };
}
