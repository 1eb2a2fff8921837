import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText } from '@/core/http/serviceErrors';
import { inTime, PATIENCE_FOR_CHECKS_MS } from '@/core/inTime';
import { useAppSelector } from '@/core/store/hooks';
import { whenFocused } from '@/navigation/whenFocused';
import { showAlert } from '@/platform/alert';
import { editService, readService, startLogging } from '../../api/saveService';
import type { GarageRoutes } from '../../state/garageRoutes';
import { keepEdits } from '../../state/keepEdits';
import { findVehicle } from '../../state/vehiclesSlice';
import { readGarageAgain } from '../../state/vehicleThunks';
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

  const [logService] = useState(startLogging);

  const correct = async (values: ServiceValues, id: string) => {
    // Without an answer the service is saved as it was last seen.
    const reading = readService(vehicleId, id, serviceToEdit?.dateCompleted);
    const newest = await inTime(reading, { patienceMs: PATIENCE_FOR_CHECKS_MS }).catch(() => undefined);
    const edited = newest ? keepEdits(toFormValues(serviceToEdit), toFormValues(newest), values) : values;
    const service = toService(edited, id);
    await editService({ vehicleId, ...service });
    return service;
  };

  const log = async (values: ServiceValues) => {
    const service = toService(values);
    await logService({ vehicleId, ...service });
    return service;
  };

  const send = async (values: ServiceValues) => {
    const id = serviceToEdit?.serviceItemId;
    let service: ReturnType<typeof toService>;
    try {
      service = await (id ? correct(values, id) : log(values));
    } catch (error) {
      showAlert('Kestrova', getErrorText(error, 'Something went wrong! Please try again.'));
      return undefined;
    }
    onSaveService?.(service);
    // The vehicle has come as far as its newest service says.
    void readGarageAgain();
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
