import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import type { CustomerLookupState, LookupFormValues } from './lookupState';

const getResultsFoundString = (state: CustomerLookupState) => {
  if (state === 'LOOKUP_SUCCESS_NO_RESULT') return 'No Results Found';
  if (state === 'LOOKUP_SUCCESS_ONE_RESULT') return '1 to 1';
  return state === 'LOOKUP_SUCCESS_MULTI_RESULT' ? '1 to many' : '';
};

/** Which fields were searched by, never what stood in them. */
const getUsedSearchFieldsString = ({ postalCode, email }: LookupFormValues) =>
  ['Last Name', 'Phone Number', postalCode && 'Zip', email && 'Email'].filter(Boolean).join(' + ');

interface Lookup {
  state: CustomerLookupState;
  searched: LookupFormValues;
  totalCount: number;
  /** How many of them are shown. */
  shown: number;
}

const describe = ({ state, searched, totalCount }: Lookup, action: string, part: string) => ({
  loyaltyCustLookup: getResultsFoundString(state),
  loyaltyCustLookuptype: getUsedSearchFieldsString(searched),
  loyaltyCustLookupCount: String(totalCount),
  customLinkName: `${getCurrentScreen()?.pageName ?? ''}: ${action}${part}`,
});

export function trackLookup(lookup: Lookup): void {
  const { totalCount, shown } = lookup;
  const part = totalCount > shown ? `: ${shown} of ${totalCount}` : '';
  trackEvent('loyaltyCustLookup', describe(lookup, 'Loyalty customer lookup attempt', part));
}

export function trackChoice(lookup: Lookup, pageNumber: number): void {
  const { totalCount, shown } = lookup;
  const part = totalCount > shown || pageNumber > 1 ? `: ${shown} of ${totalCount}` : '';
  trackEvent('loyaltyLookupChooseAccount', describe(lookup, 'Loyalty choose account', part));
}
