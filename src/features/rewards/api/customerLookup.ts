import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { serializeError } from '@/analytics/reporting/errorText';
import { withQuery } from '@/core/endpoints/urlParts';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { required } from '@/core/http/required';
import { postQuery } from '@/core/http/requests';

/** A rewards account found by a search. It may belong to somebody else, so screens show it but never store it. */
export interface CustomerMatch {
  firstName?: string;
  lastName?: string;
  /** Ten digits. */
  phoneNumber?: string;
  emailAddress?: string;
  postalCode?: string;
  rewardsId?: string;
  /** The back end links the account by this id. */
  rewardsLinkingId?: string;
}

/** Fields that the search doesn't use are empty. */
export interface CustomerLookupBody {
  lastName: string;
  /** Digits only. */
  telephoneNumber: string;
  postalCode: string;
  emailAddress: string;
}

export interface CustomerLookupReply {
  /** On all pages. */
  totalCount?: number;
  /** On this page. */
  customers: CustomerMatch[];
}

export const MATCHES_PER_PAGE = 10;

/** Pages are numbered from 1. */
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
