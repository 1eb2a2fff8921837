import { z } from 'zod';
import { formatDay, getToday, parseDay } from '@/core/days';
import { actionFilters } from '../../state/serviceActions';
import type { ServiceHistoryItem } from '../../state/serviceRecords';

const cost = z
  .string()
  // In Spanish or German, a phone's number pad may have a comma and no point.
  .overwrite((text) => text.replace(',', '.'))
  .regex(/^(\d{1,8}|\d{0,8}\.\d{1,2})?$/, 'Only numbers allowed.');
const validActions = actionFilters.map(({ value }) => value);

export const serviceSchema = z.object({
  itemName: z.string().min(1, 'Item Name is required.'),
  /** Such as "2027-03-05". */
  dateCompleted: z.string().min(1, 'Date is required.'),
  mileage: z.string().min(1, 'Mileage is required.'),
  action: z.string().refine((action) => validActions.includes(action), 'Action is required.'),
  additionalInfo: z.string(),
  brand: z.string(),
  partProvider: z.string(),
  partCost: cost,
  partNumber: z.string(),
  laborProvider: z.string(),
  laborCost: cost,
  otherItem: z.string(),
  otherCost: cost,
});

export type ServiceValues = z.infer<typeof serviceSchema>;

export const toFormValues = (
  service: Partial<ServiceHistoryItem> = {},
  currentMileage = '',
): ServiceValues => ({
  itemName: service.itemName ?? '',
  dateCompleted: parseDay(service.dateCompleted) ?? getToday(),
  mileage: (service.mileage ?? currentMileage).replaceAll(',', ''),
  action: service.action ?? '',
  additionalInfo: service.additionalInfo ?? '',
  brand: service.brand ?? '',
  partProvider: service.partProvider ?? '',
  partCost: service.partCost ?? '',
  partNumber: service.partNumber ?? '',
  laborProvider: service.laborProvider ?? '',
  laborCost: service.laborCost ?? '',
  otherItem: service.otherItem ?? '',
  otherCost: service.otherCost ?? '',
});

export const toService = (values: ServiceValues, serviceItemId = '') => ({
  ...values,
  serviceItemId,
  dateCompleted: formatDay(values.dateCompleted, 'MM/DD/YYYY'),
});
