/** Parts whose warning names the chemical. */
export const prop65SKUs: ReadonlySet<string> = new Set(['751678', '480319', '547881', '480327', '1227957']);
