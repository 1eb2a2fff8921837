import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { serializeError } from '@/analytics/reporting/errorText';
import { withQuery } from '@/core/endpoints/address';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { required } from '@/core/http/required';
import { postQuery } from '@/core/http/requests';

/** A rewards account that a search has found. It may be a stranger's: screens show it and forget it. */
export interface CustomerMatch {
  firstName?: string;
  lastName?: string;
  /** Ten digits. */
  phoneNumber?: string;
  emailAddress?: string;
  postalCode?: string;
  rewardsId?: string;
  /** By which the back end links the account. */
  rewardsLinkingId?: string;
}

/** What isn't searched for is empty. */
export interface CustomerLookupBody {
  lastName: string;
  /** Digits only. */
  telephoneNumber: string;
  postalCode: string;
  emailAddress: string;
}

export interface CustomerLookupReply {
  /** Of all pages. */
  totalCount?: number;
  /** Of this page. */
  customers: CustomerMatch[];
}

export const MATCHES_PER_PAGE = 10;

/** Searches the rewards accounts. Pages count from 1. */
export async function lookupCustomer(
  body: CustomerLookupBody,
  paging = { maxResult: MATCHES_PER_PAGE, pageNumber: 1 },
): Promise<CustomerLookupReply> {
  try {
    const url = withQuery(URLBuilderNew.postCustomerLookup(), paging);
    const reply = await postQuery<Partial<CustomerLookupReply>>(url, body);
    return { ...reply, customers: required(reply.customers, 'customers') };
  } catch (error) {
    notifyAboutError(`lookupCustomer error: ${serializeError(error)}`);
    throw error;
  }
}
