/** The name without year and make, which the card shows on a separate line. */
export function getTruncatedDisplayName(displayName = '', year = '', make = ''): string {
  const [, details, ...otherParts] = year && make ? displayName.split(`${year} ${make}`) : [];
  return details === undefined || otherParts.length > 0 ? displayName : details.trim();
}

export const getVehicleSnackMessage = (vehicleName: string) => `You are now shopping for ${vehicleName}`;
