/** What the view of a search's results carries besides. */
export const createSearchInfo = (count?: number, searchTerm?: string, searchType?: string | null) => ({
  event_name: count && count > 0 ? 'successfulSearch' : 'nullSearch',
  searchType: searchType ?? 'Type to Search',
  searchTerm: searchTerm || 'No search term',
  searchResultsCount: String(Math.floor(count ?? 0)),
});
