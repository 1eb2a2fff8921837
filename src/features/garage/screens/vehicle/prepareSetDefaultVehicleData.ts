import type { AnalyticsEvents } from '@/analytics/events/analyticsEvents';

/** What "Change_vehicle" says of a change in the garage: made in the list, or in a vehicle's menu. */
export const prepareSetDefaultVehicleData = (isFromList: boolean): AnalyticsEvents['Change_vehicle'] => ({
  vehicleChangeType: isFromList ? 'Vehicle Details Click' : 'Set as Default',
  vehicleChangeLocation: 'Vehicle Tab',
});
