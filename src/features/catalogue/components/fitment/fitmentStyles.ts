import { colors } from '@/components/kv-mobile-components/colors/colors';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';

export const fitmentStyles = {
  [VehicleFitment.FIT]: { icon: 'fit', background: '#F8FFF7', border: colors.stateGreen },
  [VehicleFitment.DOESNOTFIT]: { icon: 'nofit', background: colors.softRed, border: colors.stateRed },
  [VehicleFitment.NEED_MORE_INFO]: { icon: 'needsmoreinfo', background: '#EBF4FF', border: colors.blue4 },
  unknown: { icon: 'checkfit', background: '#FFFDF6', border: colors.stateYellow },
} as const;

export type FitmentStatus = keyof typeof fitmentStyles;

/** Without a vehicle the fitment is unknown, even if the label still belongs to the previous one. */
export const getFitmentStatus = (label: VehicleFitment | undefined, vehicleName?: string): FitmentStatus =>
  vehicleName && label && Object.hasOwn(fitmentStyles, label) ? (label as FitmentStatus) : 'unknown';
