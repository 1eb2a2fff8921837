/** The app has a badge for each of these texts. */
export const warrantyText = (months: number) => {
  if (months === 0) return undefined;
  if (months === 999) return 'Lifetime Warranty';
  return months % 12 === 0 ? `${months / 12} Year Warranty` : `${months} Month Warranty`;
};
