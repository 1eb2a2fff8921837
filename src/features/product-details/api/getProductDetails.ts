import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { isAces } from '@/core/configuration/isAces';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { required } from '@/core/http/required';
import { getRequest } from '@/core/http/requests';
import { cmsSegmentsSelector } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import { fetchSkuDetails } from '@/features/catalogue/api/skuDetails';
import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import { getAcesVehicle } from '@/features/garage/state/getAcesVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { ProductDetails } from '../state/productDetailsRecords';
import { mapProductDetailsResponseRA, mapSku } from './productDetailsMapper';
import type { ProductDetailsReply } from './wire';

type VehicleId = string | null | undefined;
/** Called with the product before its price and stock are known. */
type OnProduct = (product: ProductDetails) => void;

const withoutQuery = (path: string) => path.split('?')[0];

/** Such as "engineBaseId:12||driveTypeId:5". */
function formatVehicleQuestions() {
  const vehicle = getDefaultVehicle(getState());
  if (!vehicle) return undefined;
  const { vehicleQuestionsIds = {} } = vehicle.acesVehicleAttributes ?? {};
  return Object.entries(vehicleQuestionsIds)
    .map(([name, id]) => `${name}:${String(id)}`)
    .join('||');
}

async function loadProduct(
  productRequest: Promise<ProductDetailsReply>,
  getSkuRequest: (skuNumber: string) => Promise<SkuDetailsRecord[]>,
  vehicleId: VehicleId,
  onProduct?: OnProduct,
): Promise<ProductDetails | null> {
  const productResponse = await productRequest;
  const { pdpResults, redirectURL } = productResponse;
  if (!redirectURL && !required(pdpResults, 'product').products?.length) return null;
  const product = mapProductDetailsResponseRA({ productResponse, vehicleId });
  if (redirectURL) return product;
  onProduct?.(product);
  const [sku] = await getSkuRequest(product.skuNumber);
  if (!sku) throw new Error('The shop has no price for the product');
  return { ...product, ...mapSku(sku) };
}

/** Requests price and stock at the same time as the product. Without a product, a failure is ignored. */
function requestSku(itemIds: string) {
  const request = fetchSkuDetails(itemIds);
  request.catch(() => {});
  // A link may have the SKU of another part than its page. The price must be that of the part on the page.
  return (skuNumber: string) => (skuNumber === itemIds ? request : fetchSkuDetails(skuNumber));
}

/** From the vehicle catalogue. */
export function getProductDetailsAces(
  pagePath: string,
  itemsIds: string,
  vehicleId: VehicleId,
  onProduct?: OnProduct,
): Promise<ProductDetails | null> {
  const productRequest = getRequest<ProductDetailsReply>(URLBuilderNew.getProductDetailsAcesUrl(), {
    country: 'USA',
    preview: false,
    productDetailsPageUrl: withoutQuery(pagePath),
    itemsIds,
    storeId: Number(getStoreId(getState())) || undefined,
    userSegments: cmsSegmentsSelector(getState()).join(','),
    ...getAcesVehicle(),
    vehicleQuestions: formatVehicleQuestions(),
  });
  return loadProduct(productRequest, requestSku(itemsIds), vehicleId, onProduct);
}

/** From product discovery, which also finds parts by barcode. */
export function getProductDetailsRaAPI(
  pagePathOrUpc: string,
  itemIds: string,
  vehicleId: VehicleId,
  byUpc = false,
  onProduct?: OnProduct,
): Promise<ProductDetails | null> {
  const productRequest = getRequest<ProductDetailsReply>(URLBuilderRA.getProductDetailsUrl(), {
    ...URLBuilderRA.defaultRAParams,
    ...(byUpc ? { upc: pagePathOrUpc } : { productDetailsPageUrl: withoutQuery(pagePathOrUpc) }),
    vehicleId: vehicleId || undefined,
    storeId: getStoreId(getState()) || undefined,
  });
  return loadProduct(productRequest, byUpc ? fetchSkuDetails : requestSku(itemIds), vehicleId, onProduct);
}

/**
 * Loads a part by the path of its page or by its barcode. Resolves to null only for a missing part, and rejects after a
 * failure. Videos are loaded separately, by `getVideos`.
 */
export async function getProductDetails(
  pagePathOrUpc: string,
  itemIds: string,
  vehicleId: VehicleId,
  byUpc = false,
  onProduct?: OnProduct,
): Promise<ProductDetails | null> {
  try {
    return !byUpc && isAces()
      ? await getProductDetailsAces(pagePathOrUpc, itemIds, vehicleId, onProduct)
      : await getProductDetailsRaAPI(pagePathOrUpc, itemIds, vehicleId, byUpc, onProduct);
  } catch (error) {
    notifyAboutError(`error in getProductDetails: ${String(error)}`);
    throw error;
  }
}
