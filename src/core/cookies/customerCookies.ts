/*
 * Translates an account, a store and a garage into named cookies and hands them to
 * `setCustomCookie`, which merges them into the stored text. A key with an undefined value removes
 * its cookie there, while a key that is left out keeps it.
 */
import { type CookieMap, setCustomCookie } from './cookies';

interface CookieVehicle {
  year?: string;
  make?: string;
  model?: string;
  engineCylinder?: string;
  vehicleId?: string;
}

/**
 * Without a vehicle all five keys are still present, so the old vehicle's cookies are removed.
 */
const vehicleCookies = (vehicle?: CookieVehicle | null): CookieMap => ({
  preferredVehicleYear: vehicle?.year,
  preferredVehicleMake: vehicle?.make,
  preferredVehicleModel: vehicle?.model,
  preferredVehicleEngine: vehicle?.engineCylinder,
  preferredVehicleId: vehicle?.vehicleId,
});

/** Cookies that tell the retailer's web site about the customer. */
export const setHeaderCookies = (
  account: { profileId?: string; rewardsId?: string; userType?: string },
  /** Without a value, the store in the cookies stays. */
  preferredStoreId?: string,
  vehicle?: CookieVehicle,
  vehicleCount?: string,
): Promise<void> =>
  setCustomCookie({
    profileId: account.profileId,
    rewardsId: account.rewardsId,
    userType: account.userType,
    ...(preferredStoreId && { preferredStoreId }),
    ...vehicleCookies(vehicle),
    userVehicleCount: vehicleCount,
  });

/**
 * The default vehicle counts on top of `vehicles`: two and a default give "3".
 */
export const setVehicleCookies = (garage: {
  defaultVehicle: CookieVehicle | null;
  vehicles: readonly unknown[];
}): Promise<void> =>
  setCustomCookie({
    ...vehicleCookies(garage.defaultVehicle),
    userVehicleCount: String(garage.vehicles.length + (garage.defaultVehicle ? 1 : 0)),
  });
