/*
 * Shows a store's address on two lines, followed by its phone number if `getPhoneNumber` returns
 * one.
 */
import { Body } from '@/components/kv-mobile-components/typography';
import { getPhoneNumber } from '@/features/stores/components/storeActions';
import type { StoreDetails } from '@/features/stores/api/wire';

/** The store in which something was bought. */
export function StoreLines({ store: { address1, city, state, zip, phoneNumber } }: { store: StoreDetails }) {
  // A missing state or zip is replaced by '' below, so the line never reads 'undefined'.
  const phone = getPhoneNumber(phoneNumber);
  return (
    <>
      <Body capitalize>{address1?.toLowerCase()}</Body>
      <Body>
        <Body capitalize>{city?.toLowerCase()}</Body>
        {`, ${state ?? ''} ${zip ?? ''}`}
      </Body>
      {!!phone && <Body>{phone}</Body>}
    </>
  );
}
