import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText, WebserviceFormError } from '@/core/http/serviceErrors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { findLoggedService } from '@/features/garage/api/findLoggedService';
import { addOrEditService, type ServiceRecord } from '@/features/garage/api/serviceHistoryApi';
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

  /** A new service that was sent, and nobody knows what became of it. */
  const [unanswered, setUnanswered] = useState<ServiceRecord>();

  const send = async (values: ServiceValues) => {
    let service = toService(values, serviceToEdit?.serviceItemId);
    try {
      if (unanswered) service = toService(values, await findLoggedService(unanswered));
      const record = { vehicleId, ...service };
      if (!service.serviceItemId) setUnanswered(record);
      await addOrEditService(record, !!service.serviceItemId);
    } catch (error) {
      if (error instanceof WebserviceFormError) setUnanswered(undefined);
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
