/*
 * Debounces the reporting of warranty searches, so that a burst of keystrokes leads to one event.
 */
import { trackEvent } from '@/analytics/reporting/trackEvent';
import type { WarrantyRecord } from '../../state/warrantyRecords';

const DEBOUNCE_MS = 750;

/**
 * Kept outside any component, so unmounting the screen doesn't cancel it.
 */
let timer: ReturnType<typeof setTimeout> | undefined;

/** Reports a search once the customer has stopped typing, even if they have left the screen. */
export function trackWarrantyAnalytics(searchTerm: string, results: WarrantyRecord[]): void {
  // Comes before the check for an empty term, so clearing the search box also drops a report that
  // is still waiting.
  clearTimeout(timer);
  if (!searchTerm) return;
  const name = results.length > 0 ? 'warrantySuccessfulSearch' : 'warrantyNullSearch';
  const items = results.map(({ purchasedItem }) => purchasedItem);
  const search = {
    warrantySearchKeyword: searchTerm,
    productFindingMethod: 'WarrantyScreen',
    productIdList: items.map(({ itemId }) => itemId),
    productPartNumberList: items.map(({ partNumber }) => partNumber),
    productPartList: items.map(({ itemDescription }) => itemDescription),
    warrantyStatus: results.map(({ status }) => status),
  } as const;
  timer = setTimeout(() => {
    // Both branches send the same data. The comparison narrows `name` to a single event name for
    // the type checker.
    if (name === 'warrantySuccessfulSearch') trackEvent(name, { event_name: name, ...search });
    else trackEvent(name, { event_name: name, ...search });
  }, DEBOUNCE_MS);
}
