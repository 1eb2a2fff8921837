/*
 * Types the events of order history, warranty searches and deals.
 */
import type { Link } from './eventData';

/**
 * `Name` repeats the event's key inside its data, so a null search can't be sent with the name of
 * a successful one.
 */
interface WarrantySearch<Name> {
  event_name: Name;
  warrantySearchKeyword: string;
  productFindingMethod: 'WarrantyScreen';
  productIdList: string[];
  productPartNumberList: string[];
  productPartList: string[];
  warrantyStatus: string[];
}

export interface OrderEvents {
  orderDetailsProductImage: Link & { productFindingMethod: 'Order History Interaction' };
  warrantySuccessfulSearch: WarrantySearch<'warrantySuccessfulSearch'>;
  warrantyNullSearch: WarrantySearch<'warrantyNullSearch'>;
  warrantyContactUs: Link;
  /** A whole bundle of a deal. */
  Add_to_Cart_Deals: Link & {
    dealId: string;
    dealName: string;
    dealDescription: string;
    originalPartTypeIdList: string[];
    productBrandList: string[];
    productDealMessage: string;
    productFulfillmentTypeList: string[];
    productIdList: string[];
    /**
     * Prices are strings here, while `Add_to_Cart_Cart` takes numbers.
     */
    productPriceList: string[];
    productRepositoryIdList: string[];
    productFindingMethod: 'Deals Drawer';
    productRecommendationTypeList: string[];
  };
}
