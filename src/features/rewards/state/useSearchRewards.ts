import { useState } from 'react';
import { sanitizePhoneNumber } from '@/core/formatters';
import { type CustomerLookupReply, lookupCustomer, MATCHES_PER_PAGE } from '../api/customerLookup';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';

/** Looks rewards accounts up for a form that takes a ZIP code or an e-mail address in one field. */
export function useSearchRewards() {
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState(false);

  /** Resolves to nothing after a failure. */
  async function searchRewards(
    { lastName, phoneNumber, zipMail }: LookUpMyIDFormValues,
    pageNumber = 1,
  ): Promise<CustomerLookupReply | undefined> {
    const postalCode = /^\d{5}$/.test(zipMail) ? zipMail : '';
    const emailAddress = postalCode ? '' : zipMail;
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
