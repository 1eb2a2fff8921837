import { registerServices } from '@/core/http/services';
import { verifyMaintenanceBreak } from '@/core/http/maintenance';
import { checkSession, endExpiredSession } from '@/core/session/signOut';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { renewSession, startSession } from '@/core/session/sessionApi';
import { getCartItems } from '@/features/cart/api/getCartItems';
import { refreshCartThunk } from '@/features/cart/state/cartThunks';
import { fetchSaveForLaterItems } from '@/features/cart/state/saveForLaterThunks';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';

/** Must be called before the first request. */
export const registerAppServices = (): void =>
  registerServices({
    startSession,
    renewSession,
    verifyMaintenanceBreak,
    fetchUserHeaderDetailsData,
    endExpiredSession,
    checkSession,
    getCartItems,
    refreshCartThunk,
    fetchSaveForLaterItems,
    fetchVehiclesThunk,
  });
