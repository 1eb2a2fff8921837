/** The address that a list is asked for: a path, and the filters and the sort in its query. */
export function splitRefinementUrl(url: string): { path: string; query: Record<string, string> } {
  const [path = '', query = ''] = url.split('?', 2);
  return { path, query: Object.fromEntries(new URLSearchParams(query)) };
}

function joinRefinementUrl(path: string, query: Record<string, string>): string {
  const written = new URLSearchParams(query).toString();
  return written ? `${path}?${written}` : path;
}

/** The filters are names joined by hyphens, and a name may hold hyphens itself. */
function withoutFilter(filters: string, filterId: string): string {
  let rest = `-${filters}-`;
  while (filterId && rest.includes(`-${filterId}-`)) rest = rest.replace(`-${filterId}-`, '-');
  return rest.slice(1, -1);
}

export function removeFilterFromRefinementUrl(url: string, filterId: string): string {
  const { path, query } = splitRefinementUrl(url);
  const { filters = '', ...others } = query;
  const left = withoutFilter(filters, filterId);
  return joinRefinementUrl(path, left ? { ...query, filters: left } : others);
}

/** Shelves call them `filters`, searches `facet`. */
export function withoutFilters(url: string): string {
  const { path, query } = splitRefinementUrl(url);
  const { filters, facet, ...others } = query;
  if (!filters && !facet) return url;
  return joinRefinementUrl(path, others);
}
