import { fitmentOf } from '../world/catalogue/fitment';
import type { Category } from '../world/catalogue/categories';
import type { Vehicle, World } from '../world/types';

/** The type of a category's page. Both services use these names. */
export const pageTypeOf = ({ partType, parent }: Category) => {
  if (partType) return 'ProductShelf';
  return parent ? 'LeafCategory' : 'TopNavCategory';
};

/** The subcategories with at least one part for the vehicle. */
export const childrenFor = ({ children }: Category, { products }: World, vehicle?: Vehicle) => {
  if (!vehicle) return children;
  const filled = new Set<Category | undefined>();
  for (const product of products)
    if (!filled.has(product.shelf) && fitmentOf(product, vehicle) !== 'does not fit')
      for (let category: Category | undefined = product.shelf; category; category = category.parent)
        filled.add(category);
  return children.filter((child) => filled.has(child));
};

/** The most popular shelves below some categories. */
export const popularShelves = (categories: readonly Category[]): Category[] =>
  categories.flatMap((category) =>
    category.partType ? (category.partType.popular ? [category] : []) : popularShelves(category.children),
  );
