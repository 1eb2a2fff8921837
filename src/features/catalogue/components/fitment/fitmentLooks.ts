import { colors } from '@/components/kv-mobile-components/colors/colors';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';

/** How a banner says whether a part fits. */
export const fitmentLooks = {
  [VehicleFitment.FIT]: { icon: 'fit', ground: '#F8FFF7', border: colors.stateGreen },
  [VehicleFitment.DOESNOTFIT]: { icon: 'nofit', ground: colors.softRed, border: colors.stateRed },
  [VehicleFitment.NEED_MORE_INFO]: { icon: 'needsmoreinfo', ground: '#EBF4FF', border: colors.blue4 },
  unknown: { icon: 'checkfit', ground: '#FFFDF6', border: colors.stateYellow },
} as const;

export type FitmentAnswer = keyof typeof fitmentLooks;

/** Nothing fits a vehicle that nobody has named, whatever was said of the last one. */
export const getFitmentAnswer = (label: VehicleFitment | undefined, vehicleName?: string): FitmentAnswer =>
  vehicleName && label && Object.hasOwn(fitmentLooks, label) ? (label as FitmentAnswer) : 'unknown';
