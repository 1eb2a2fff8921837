import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText } from '@/core/http/serviceErrors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { editService, readService, startLogging } from '@/features/garage/api/saveService';
import type { GarageRoutes } from '@/features/garage/state/garageRoutes';
import { findVehicle } from '@/features/garage/state/vehiclesSlice';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { whenFocused } from '@/navigation/whenFocused';
import { showAlert } from '@/platform/alert';
import { serviceSchema, type ServiceValues, toFormValues, toService } from './serviceForm';

export type AddOrEditServiceProps = StackScreenProps<GarageRoutes, 'AddOrEditService'>;

export function useServiceForm({ navigation, route }: AddOrEditServiceProps) {
  const { vehicleId, vehicleCurrentMileage, serviceToEdit, onSaveService } = route.params;
  const [isExpanded, setIsExpanded] = useState(false);
  const [runOne, isSaving] = useOneAtATime();
  const dispatch = useAppDispatch();
  const vehicle = useAppSelector((state) => findVehicle(state, vehicleId));
  const mileage = vehicle?.maintenance.currentMileage || vehicleCurrentMileage;
  const form = useForm<ServiceValues>({
    resolver: zodResolver(serviceSchema),
    reValidateMode: 'onSubmit',
    defaultValues: toFormValues(serviceToEdit, mileage),
  });

  const [logService] = useState(startLogging);

  /** With what the customer has changed, and no more: the rest may have been changed on another phone. */
  const renew = async (service: ReturnType<typeof toService>) => {
    const { defaultValues } = form.formState;
    const current = await readService(vehicleId, service.serviceItemId, serviceToEdit?.dateCompleted);
    if (!current) return service;
    const changed = Object.entries(form.getValues()).filter(
      ([name, value]) => value !== defaultValues?.[name as keyof ServiceValues],
    );
    return toService({ ...toFormValues(current), ...Object.fromEntries(changed) }, service.serviceItemId);
  };

  const send = async (values: ServiceValues) => {
    let service = toService(values, serviceToEdit?.serviceItemId);
    try {
      if (service.serviceItemId) {
        service = await renew(service);
        await editService({ vehicleId, ...service });
      } else await logService({ vehicleId, ...service });
    } catch (error) {
      showAlert('Kestrova', getErrorText(error, 'Something went wrong! Please try again.'));
      return undefined;
    }
    onSaveService?.(service);
    // The vehicle has come as far as its newest service says.
    void dispatch(fetchVehiclesThunk(false));
    whenFocused(navigation, () => navigation.goBack());
    return stayBusy();
  };

  const save = form.handleSubmit(
    (values) => runOne(() => send(values)),
    ({ partCost, laborCost, otherCost }) => {
      // What is wrong must be in sight.
      if (partCost || laborCost || otherCost) setIsExpanded(true);
    },
  );

  return {
    form,
    isSaving,
    isExpanded,
    toggleExpanded: () => setIsExpanded(!isExpanded),
    save: () => void save(),
  };
}
