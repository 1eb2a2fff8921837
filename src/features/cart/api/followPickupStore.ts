import { connected } from '@/core/http/connections';
import { getState } from '@/core/store/storeAccess';
import { getAddress } from '@/features/stores/state/storesSlice';

/** The store that the page header was last asked about: one that writes its address otherwise is asked about once. */
let asked = '';

/**
 * Another phone may have chosen another store, and what is in the cart is picked up there: the app goes on with that one,
 * else the cart would name the wrong place.
 */
export function followPickupStore(pickupAddress = ''): void {
  const found = pickupAddress.toLowerCase();
  const isKnown = found === getAddress(getState()).toLowerCase();
  const isNew = found !== asked;
  asked = isKnown ? '' : found;
  if (found && !isKnown && isNew) void connected().fetchUserHeaderDetailsData();
}
