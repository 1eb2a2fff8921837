import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { TRY_AGAIN_LATER } from '@/core/constants';
import type { RootRoutes } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { decodeVin } from '../../api/vinApi';
import { saveFoundVehicle } from '../../state/saveFoundVehicle';
import { useFoundVehicles } from '../../state/useFoundVehicles';

export type VinEntryProps = StackScreenProps<RootRoutes, 'AddVinManuallyModal'>;

const MAX_LENGTH = 17;

/** Checks only the length. `decodeVin` checks the characters. */
export const isVinLength = (text: string) => text.length > 10 && text.length <= MAX_LENGTH;

/**
 * Removes spaces, dashes and a leading "VIN:", so that they don't push out the last characters. A full field ignores
 * further characters.
 */
function normalizeVin(text: string, formerText: string) {
  const vin = text.replace(/^\s*vin\W+|[^a-z\d]/gi, '');
  return vin.length > MAX_LENGTH && formerText.length === MAX_LENGTH ? formerText : vin.slice(0, MAX_LENGTH);
}

export function useVinEntry({ navigation }: VinEntryProps) {
  const [vin, setVin] = useState('');
  const [decode, isDecoding] = useOneAtATime();
  const { handleMatches, ...found } = useFoundVehicles(navigation, {
    save: (match) => saveFoundVehicle(match, { vehicleAddType: 'Manual VIN Decoder', vinId: vin }),
    shownName: 'matchName',
    onFailure: () => showAlert('Kestrova', TRY_AGAIN_LATER),
  });

  const onAddVehicle = () =>
    decode(async () => {
      const result = await decodeVin(vin);
      if ('vehicles' in result) await handleMatches(result.vehicles);
      else if (navigation.isFocused()) {
        const { alertTitle, alertMessage } = result;
        await awaitAlert(alertTitle, alertMessage);
        trackEvent('add_vehicle_failure', {
          errorMsgType: 'Manual VIN Decoder - Failure',
          errorMsg: alertMessage,
          CustomLinkName: 'Manual VIN Decoder - Failure',
        });
      }
    });

  return {
    vin,
    setVin: (text: string) => setVin((formerText) => normalizeVin(text, formerText)),
    isDecoding,
    onAddVehicle,
    ...found,
  };
}
