import { useState } from 'react';
import { isEmail } from '@/components/kv-mobile-components/utilities/validators';
import { sanitizePhoneNumber } from '@/core/formatters';
import { type CustomerLookupReply, lookupCustomer, MATCHES_PER_PAGE } from '../api/customerLookup';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';

/** Looks rewards accounts up for a form that takes a ZIP code or an e-mail address in one field. */
export function useSearchRewards() {
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState(false);

  /** Resolves to nothing after a failure, or when there is nothing to search by. */
  async function searchRewards(
    { lastName, phoneNumber, zipMail }: LookUpMyIDFormValues,
    pageNumber = 1,
  ): Promise<CustomerLookupReply | undefined> {
    const emailAddress = isEmail(zipMail) ? zipMail : '';
    const postalCode = /^\d{5}$/.test(zipMail) ? zipMail : '';
    if (!emailAddress && !postalCode) return undefined;
    setIsLoading(true);
    try {
      return await lookupCustomer(
        { lastName, telephoneNumber: sanitizePhoneNumber(phoneNumber), emailAddress, postalCode },
        { maxResult: MATCHES_PER_PAGE, pageNumber },
      );
    } catch {
      setError(true);
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }

  return { isLoading, error, searchRewards, setIsLoading, setError };
}
