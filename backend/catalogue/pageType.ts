import { findCategory } from '../world/catalogue/categories';
import { findProduct } from '../world/catalogue/products';
import { pageTypeOf } from './categoryLevels';

/** The type of the page at an address of the web site. Undefined if the page isn't part of the catalogue. */
export const pageTypeReply = (path = '') => {
  const category = findCategory(path);
  if (category)
    return {
      pageType: pageTypeOf(category),
      canonicalPath: category.path,
      taxonomyPath: category.path,
      botEnabledFacetPath: '',
    };
  const product = findProduct(/(\d+)_\d+_\d+$/.exec(path)?.[1] ?? '');
  return (
    product && { pageType: 'ProductDetails', canonicalPath: product.path, taxonomyPath: product.shelf.path }
  );
};
