import { type ComponentProps, useEffect } from 'react';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { readGarageAgain } from '../state/vehicleThunks';

/**
 * Says that something about a vehicle couldn't be read. It may be gone with the vehicle, which another phone has deleted:
 * once the garage is read again, `FollowGarage` says so.
 */
export function VehicleFailure(props: Pick<ComponentProps<typeof ListFailure>, 'onRetry' | 'style'>) {
  useEffect(() => void readGarageAgain(), []);
  return <ListFailure isInset {...props} />;
}
