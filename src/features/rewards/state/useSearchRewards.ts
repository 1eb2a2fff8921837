import { useState } from 'react';
import { sanitizePhoneNumber } from '@/core/formatters';
import { isRejection } from '@/core/http/serviceErrors';
import { type CustomerLookupReply, lookupCustomer, MATCHES_PER_PAGE } from '../api/customerLookup';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';

/** Why a search has brought no account: there is none, or nobody has looked. */
type SearchFailure = 'notFound' | 'unavailable';

/** Looks rewards accounts up for a form that takes a ZIP code or an e-mail address in one field. */
export function useSearchRewards() {
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<SearchFailure>();

  /** Resolves to nothing when it brings no account. */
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
