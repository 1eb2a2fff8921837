/** Amounts are in dollars, but sums are calculated in whole cents. */
export const toCents = (dollars: number) => Math.round(dollars * 100);
export const toDollars = (cents: number) => Math.round(cents) / 100;

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
