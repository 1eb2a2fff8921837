/** "LicensePlateLookupModal" is about "License Plate Lookup". */
export const toTitle = (routeName: string) =>
  routeName
    .replace(/(Modals?|BottomSheet|Navigator|Screen|View|Tab)+$/, '')
    .replace(/([a-z])(?=[A-Z])|([A-Z])(?=[A-Z][a-z])/g, '$1$2 ');
