import type { ProductListAnalyticsData } from '@/analytics/payloads/productListData';
import type { Link, NoData, PageFields } from './eventData';

/** The name of the screen, or a short one, follows "Add_to_Cart_". */
export interface AddToCart extends ProductListAnalyticsData, Partial<Link> {
  productFindingMethod?: string;
  productRecommendationTypeList?: string | string[];
  scAdd: 'scAdd';
  /** Set when the cart was empty before. */
  scOpen?: 'scOpen';
}

export interface ProductEvents {
  'Vehicle Fitment': { vehicleFitmentLabel: 'Universal Products' };
  'View All Visual Categories': { searchTerm: string | undefined; productRepositoryIdList: string[] };
  Seemore_Product_Description_click: NoData;
  Seemore_Product_Specification_click: NoData;
  'PDP-Monetate_banner_click': Link & { clickedProductId: string; productLinkName: string };
  /** The parts that complete a job, put into the cart together. */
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
  /** The lists tell of what was in the cart already. */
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
  /** Only a scan reports it as an event; a typed search tells it with its screen. */
  nullSearch: Link &
    Partial<PageFields> & { searchType: 'Scan To Search'; productBarcode: string | undefined };
}
