/** A filter for reviews with this number of stars. */
export interface StarFilterOption {
  name: string;
  value: string;
}

/** The best rating comes first. */
export const reviewsFilterOptions: readonly StarFilterOption[] = [
  { name: '5 Stars', value: '5' },
  { name: '4 Stars', value: '4' },
  { name: '3 Stars', value: '3' },
  { name: '2 Stars', value: '2' },
  { name: '1 Star', value: '1' },
];

export const isFilterSelected = (filters: readonly StarFilterOption[], { value }: StarFilterOption) =>
  filters.some((filter) => filter.value === value);

/** Adds the filter, or removes it if it is already selected. */
export const toggleFilter = (
  filters: readonly StarFilterOption[],
  filter: StarFilterOption,
): StarFilterOption[] =>
  isFilterSelected(filters, filter)
    ? filters.filter(({ value }) => value !== filter.value)
    : [...filters, filter];
