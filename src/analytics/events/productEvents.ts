import type { ProductListAnalyticsData } from '@/analytics/payloads/productListData';
import type { Link, NoData, PageFields } from './eventData';

/** Sent as "Add_to_Cart_" with the screen's name, or a short form of it. */
export interface AddToCart extends ProductListAnalyticsData, Partial<Link> {
  productFindingMethod?: string;
  productRecommendationTypeList?: string | string[];
  scAdd: 'scAdd';
  /** Set when the cart was empty. */
  scOpen?: 'scOpen';
}

export interface ProductEvents {
  'Vehicle Fitment': { vehicleFitmentLabel: 'Universal Products' };
  'View All Visual Categories': { searchTerm: string | undefined; productRepositoryIdList: string[] };
  Seemore_Product_Description_click: NoData;
  Seemore_Product_Specification_click: NoData;
  'PDP-Monetate_banner_click': Link & { clickedProductId: string; productLinkName: string };
  /** The parts that complete a job, added to the cart together. */
  'PDP–addToCart:Affinity': Link & {
    originalPartTypeIdList: string[];
    pfmLocation: string;
    productFindingMethod: 'Complete the Job';
    productFulfillmentTypeList: string[];
    productIdList: string[];
    productPriceList: number[];
    productRepositoryIdList: string[];
    productRecommendationTypeList: string[];
  };
  /** The lists describe the products that were in the cart already. */
  addToCartFailure: {
    errorMsgType: string[];
    errorMessage: string[];
    errorCode: string[];
    productPartList: string[];
    productIdList: string[];
    productBrandList: string[];
    productPriceList: string[];
    productCorePriceList: string[];
    productDiscountPriceList: string[];
    productRequestedQuantityList: string[];
    productAvailableQuantityList: string[];
    productFulfillmentTypeList: string[];
    originalPartTypeIdList: string[];
    productRepositoryIdList: string[];
    productPartNumberList: string[];
  };
  /** Only sent for a scan. A typed search reports this with its screen view. */
  nullSearch: Link &
    Partial<PageFields> & { searchType: 'Scan To Search'; productBarcode: string | undefined };
}
