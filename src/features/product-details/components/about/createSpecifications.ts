import type { ProductDetails } from '../../state/productDetailsRecords';

export interface Specification {
  key: string;
  value: string;
}

const fields = [
  ['partNumber', 'Part Number'],
  ['weight', 'Weight (lbs)'],
  ['warranty', 'Warranty'],
  ['note', 'Note'],
  ['location', 'Location'],
] as const;

type SpecifiedProduct = Pick<ProductDetails, 'specifications' | (typeof fields)[number][0]>;

/** The rows of the table: what the catalogue lists, then what the record knows besides. */
export const createSpecifications = (product: SpecifiedProduct): Specification[] =>
  [
    ...product.specifications,
    ...fields.flatMap(([field, key]) => (product[field] ? { key, value: product[field] } : [])),
  ].map(({ key, value }) => ({ key: `${key}:`, value }));
