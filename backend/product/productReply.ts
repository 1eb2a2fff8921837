import { fittingEngines, fitmentReplies, notesOf } from '../catalogue/fitmentReplies';
import { productPictures } from '../catalogue/pictureAddresses';
import { bonusReward, recordTypeOf } from '../catalogue/productList';
import type { Origins } from '../server/origins';
import { findByUpc, findProduct } from '../world/catalogue/products';
import { detailsOf } from '../world/catalogue/productDetails';
import type { Product, Vehicle } from '../world/types';

/** The ways to request a product page. */
export interface ProductRequest {
  productDetailsPageUrl?: string;
  itemsIds?: string;
  upc?: string;
}

const skuOf = (path = '') => /(\d+)_\d+_\d+\/?$/.exec(path)?.[1] ?? '';

/** The product. If the request has an old address of its page, also the current one. */
export const findPage = ({ productDetailsPageUrl, itemsIds, upc }: ProductRequest) => {
  const product = upc ? findByUpc(upc) : findProduct(itemsIds || skuOf(productDetailsPageUrl));
  const hasMoved = product && productDetailsPageUrl && !productDetailsPageUrl.endsWith(product.path);
  return { product, redirectURL: hasMoved ? product.path : undefined };
};

/** The fields that both services share. */
const describe = (product: Product, origins: Origins) => {
  const { about, features } = detailsOf(product);
  return {
    itemId: product.sku,
    ecommProductId: product.productId,
    itemDescription: product.title,
    partNumber: product.partNumber,
    location: product.position,
    itemMediaUrl: { enlargedItemImageUrls: productPictures(product, origins) },
    marketingCopy: about,
    featuresAndBenefits: features,
    recordType: recordTypeOf(product),
    brandName: product.brand,
    ...bonusReward(product),
  };
};

export const toProductReply = (product: Product, vehicle: Vehicle | undefined, origins: Origins) => ({
  ...describe(product, origins),
  ...fitmentReplies(product, vehicle).product,
  categoryId: product.shelf.id,
  originalPartTypeId: product.shelf.id,
  taxonomyUrl: product.shelf.path,
  techNote: notesOf(product, vehicle).join(' '),
  applicationNotes: fittingEngines(product, vehicle),
});

export const toAcesProductReply = (product: Product, vehicle: Vehicle | undefined, origins: Origins) => ({
  ...describe(product, origins),
  ...fitmentReplies(product, vehicle).acesProduct,
  taxonomyPath: product.shelf.path,
  displayNotes: [...notesOf(product, vehicle), ...fittingEngines(product, vehicle)],
  productAttributes: detailsOf(product).specifications,
});
