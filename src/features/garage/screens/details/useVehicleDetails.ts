import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useForm, useWatch } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { useAppDispatch } from '@/core/store/hooks';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { editVehicle } from '../../api/vehicleApi';
import { type GarageRoutes, toVehicleParams } from '../../state/garageRoutes';
import { updateVehicleDetails } from '../../state/vehiclesSlice';
import {
  applyValues,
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
      const edited = applyValues(vehicle, newValues);
      try {
        await editVehicle(edited);
      } catch {
        showAlert('Kestrova', TRY_AGAIN_LATER);
        return undefined;
      }
      dispatch(updateVehicleDetails(edited));
      leaveScreen(navigation, () => {
        if (nextRoute) navigation.replace(nextRoute, toVehicleParams(edited));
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
