/** The name without the year and the make, which the card shows in a line of their own. */
export function getTruncatedDisplayName(displayName = '', year = '', make = ''): string {
  const [, rest, ...more] = year && make ? displayName.split(`${year} ${make}`) : [];
  return rest === undefined || more.length > 0 ? displayName : rest.trim();
}

export const getVehicleSnackMessage = (vehicleName: string) => `You are now shopping for ${vehicleName}`;
