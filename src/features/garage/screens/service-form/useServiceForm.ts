import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText } from '@/core/http/serviceErrors';
import { useAppSelector } from '@/core/store/hooks';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { addOrEditService } from '../../api/serviceHistoryApi';
import type { GarageRoutes } from '../../state/garageRoutes';
import { findVehicle } from '../../state/vehiclesSlice';
import { refreshGarage } from '../../state/vehicleThunks';
import { additionalFields } from './AdditionalDetails';
import { serviceSchema, type ServiceValues, toFormValues, toService } from './serviceForm';

export type AddOrEditServiceProps = StackScreenProps<GarageRoutes, 'AddOrEditService'>;

export function useServiceForm({ navigation, route }: AddOrEditServiceProps) {
  const { vehicleId, vehicleCurrentMileage, serviceToEdit, onSaveService } = route.params;
  const [isExpanded, setIsExpanded] = useState(false);
  const [runOne, isSaving] = useOneAtATime();
  const vehicle = useAppSelector((state) => findVehicle(state, vehicleId));
  const mileage = vehicle?.maintenance.currentMileage || vehicleCurrentMileage;
  const form = useForm<ServiceValues>({
    resolver: zodResolver(serviceSchema),
    reValidateMode: 'onSubmit',
    defaultValues: toFormValues(serviceToEdit, mileage),
  });

  const send = async (values: ServiceValues) => {
    const service = toService(values, serviceToEdit?.serviceItemId);
    try {
      await addOrEditService({ vehicleId, ...service }, !!service.serviceItemId);
    } catch (error) {
      showAlert('Kestrova', getErrorText(error, 'Something went wrong! Please try again.'));
      return undefined;
    }
    onSaveService?.(service);
    // The back end raises the vehicle's mileage to that of its newest service.
    void refreshGarage();
    leaveScreen(navigation);
    return stayBusy();
  };

  const save = form.handleSubmit(
    (values) => runOne(() => send(values)),
    (errors) => {
      // Makes the invalid field visible.
      if (additionalFields.some((name) => errors[name])) setIsExpanded(true);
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
