export const toResultCount = (count: number): string => `${count} ${count > 1 ? 'Results' : 'Result'}`;
