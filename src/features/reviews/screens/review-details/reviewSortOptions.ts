/** The value goes to the reviews service, which has an order of its own for the empty one. */
export const reviewSortOptions = [
  { label: 'Show All', value: '' },
  { label: 'Most Relevant', value: 'HasPhotos:desc,Helpfulness:desc,Rating:desc' },
  { label: 'Most Helpful', value: 'Helpfulness:desc' },
  { label: 'Highest to Lowest Rating', value: 'Rating:desc' },
  { label: 'Lowest to Highest Rating', value: 'Rating:asc' },
  { label: 'Most Recent', value: 'SubmissionTime:desc' },
];
