/** The name without year and make, which the card shows on a separate line. */
export function getTruncatedDisplayName(displayName = '', year = '', make = ''): string {
  const [, rest, ...more] = year && make ? displayName.split(`${year} ${make}`) : [];
  return rest === undefined || more.length > 0 ? displayName : rest.trim();
}

export const getVehicleSnackMessage = (vehicleName: string) => `You are now shopping for ${vehicleName}`;
