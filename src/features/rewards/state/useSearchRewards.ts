import { useState } from 'react';
import { sanitizePhoneNumber } from '@/core/formatters';
import { isRejection } from '@/core/http/serviceErrors';
import { type CustomerLookupReply, lookupCustomer, MATCHES_PER_PAGE } from '../api/customerLookup';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';

/** "notFound": no account matches. "unavailable": the search itself failed. */
type SearchFailure = 'notFound' | 'unavailable';

/** Searches rewards accounts for a form where one field takes either a ZIP code or an e-mail address. */
export function useSearchRewards() {
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<SearchFailure>();

  /** Resolves to undefined when no account is found or the search fails. */
  async function searchRewards(
    { lastName, phoneNumber, zipMail }: LookUpMyIDFormValues,
    pageNumber = 1,
  ): Promise<CustomerLookupReply | undefined> {
    const postalCode = /^\d{5}$/.test(zipMail) ? zipMail : '';
    const emailAddress = postalCode ? '' : zipMail;
    setFailure(undefined);
    setIsLoading(true);
    try {
      const reply = await lookupCustomer(
        { lastName, telephoneNumber: sanitizePhoneNumber(phoneNumber), emailAddress, postalCode },
        { maxResult: MATCHES_PER_PAGE, pageNumber },
      );
      if (reply.customers.length) return reply;
      setFailure('notFound');
    } catch (error) {
      setFailure(isRejection(error) ? 'notFound' : 'unavailable');
    } finally {
      setIsLoading(false);
    }
    return undefined;
  }

  return { isLoading, failure, searchRewards, clearFailure: () => setFailure(undefined) };
}
