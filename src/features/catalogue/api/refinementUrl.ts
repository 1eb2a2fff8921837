/** A refinement URL has the path of a list, with filters and sort order in its query. */
export function splitRefinementUrl(url: string): { path: string; query: Record<string, string> } {
  const [path = '', query = ''] = url.split('?', 2);
  return { path, query: Object.fromEntries(new URLSearchParams(query)) };
}

function joinRefinementUrl(path: string, query: Record<string, string>): string {
  const written = new URLSearchParams(query).toString();
  return written ? `${path}?${written}` : path;
}

/** The filters are joined by hyphens, and a filter's name may contain hyphens, too. */
function removeFilter(filters: string, filterId: string): string {
  let remaining = `-${filters}-`;
  while (filterId && remaining.includes(`-${filterId}-`)) remaining = remaining.replace(`-${filterId}-`, '-');
  return remaining.slice(1, -1);
}

/** The parameter is called `filters` for shelves and `facet` for searches. */
const isFilters = (name: string) => name === 'filters' || name === 'facet';

function changeFilters(url: string, change: (filters: string) => string): string {
  const { path, query } = splitRefinementUrl(url);
  if (!Object.keys(query).some(isFilters)) return url;
  const changedParameters = Object.entries(query)
    .map(([name, value]) => [name, isFilters(name) ? change(value) : value] as const)
    .filter(([name, value]) => value || !isFilters(name));
  return joinRefinementUrl(path, Object.fromEntries(changedParameters));
}

export const removeFilterFromRefinementUrl = (url: string, filterId: string): string =>
  changeFilters(url, (filters) => removeFilter(filters, filterId));

export const removeAllFilters = (url: string): string => changeFilters(url, () => '');
