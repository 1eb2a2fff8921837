import { zodResolver } from '@hookform/resolvers/zod';
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText } from '@/core/http/serviceErrors';
import { addOrEditService } from '@/features/garage/api/serviceHistoryApi';
import type { GarageRoutes } from '@/features/garage/state/garageRoutes';
import { whenFocused } from '@/navigation/whenFocused';
import { showAlert } from '@/platform/alert';
import { serviceSchema, type ServiceValues, toFormValues, toService } from './serviceForm';

export type AddOrEditServiceProps = StackScreenProps<GarageRoutes, 'AddOrEditService'>;

export function useServiceForm({ navigation, route }: AddOrEditServiceProps) {
  const { vehicleId, vehicleCurrentMileage, serviceToEdit, onSaveService } = route.params;
  const [isExpanded, setIsExpanded] = useState(false);
  // Stays set after a success: the screen may have to wait with leaving until the customer is back.
  const [isSaving, setIsSaving] = useState(false);
  const submit = useOneAtATime();
  const form = useForm<ServiceValues>({
    resolver: zodResolver(serviceSchema),
    reValidateMode: 'onSubmit',
    defaultValues: toFormValues(serviceToEdit, vehicleCurrentMileage),
  });

  const send = async (values: ServiceValues) => {
    if (isSaving) return;
    const service = toService(values, serviceToEdit?.serviceItemId);
    setIsSaving(true);
    try {
      await addOrEditService({ vehicleId, ...service }, !!service.serviceItemId);
    } catch (error) {
      setIsSaving(false);
      showAlert('Kestrova', getErrorText(error, 'Something went wrong! Please try again.'));
      return;
    }
    onSaveService?.(service);
    whenFocused(navigation, () => navigation.goBack());
  };

  const save = form.handleSubmit(
    (values) => submit(() => send(values)),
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
