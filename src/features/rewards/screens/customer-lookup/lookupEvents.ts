import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import type { CustomerLookupState, LookupFormValues } from './lookupState';

const getResultsFoundString = (state: CustomerLookupState) => {
  if (state === 'LOOKUP_SUCCESS_NO_RESULT') return 'No Results Found';
  if (state === 'LOOKUP_SUCCESS_ONE_RESULT') return '1 to 1';
  return state === 'LOOKUP_SUCCESS_MULTI_RESULT' ? '1 to many' : '';
};

/** The names of the fields used for the search, never their values. */
const getUsedSearchFieldsString = ({ postalCode, email }: LookupFormValues) =>
  ['Last Name', 'Phone Number', postalCode && 'Zip', email && 'Email'].filter(Boolean).join(' + ');

interface Lookup {
  state: CustomerLookupState;
  searchedValues: LookupFormValues;
  totalCount: number;
  /** The number of matches loaded so far. */
  shown: number;
}

const describe = ({ state, searchedValues, totalCount }: Lookup, action: string, suffix: string) => ({
  loyaltyCustLookup: getResultsFoundString(state),
  loyaltyCustLookuptype: getUsedSearchFieldsString(searchedValues),
  loyaltyCustLookupCount: String(totalCount),
  customLinkName: `${getCurrentScreen()?.pageName ?? ''}: ${action}${suffix}`,
});

export function trackLookup(lookup: Lookup): void {
  const { totalCount, shown } = lookup;
  const suffix = totalCount > shown ? `: ${shown} of ${totalCount}` : '';
  trackEvent('loyaltyCustLookup', describe(lookup, 'Loyalty customer lookup attempt', suffix));
}

export function trackChoice(lookup: Lookup, pageNumber: number): void {
  const { totalCount, shown } = lookup;
  const suffix = totalCount > shown || pageNumber > 1 ? `: ${shown} of ${totalCount}` : '';
  trackEvent('loyaltyLookupChooseAccount', describe(lookup, 'Loyalty choose account', suffix));
}
