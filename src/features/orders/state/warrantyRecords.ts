export const WarrantyStatus = { ACTIVE: 'ACTIVE', EXPIRED: 'EXPIRED', CANCELLED: 'CANCELLED' } as const;
export type WarrantyStatus = (typeof WarrantyStatus)[keyof typeof WarrantyStatus];

export const WarrantyType = { LIFETIME: 'LIFETIME', REGULAR: 'REGULAR' } as const;
export type WarrantyType = (typeof WarrantyType)[keyof typeof WarrantyType];

export interface WarrantyRecord {
  warrantyRegistrationId: string;
  warrantyCustomerId: string;
  sequenceId: string;
  status: WarrantyStatus;
  warrantyTerms: {
    /** Whole months, such as "P24M"; "P999M" for a lifetime. */
    duration: string;
    /** "3/5/2027 11:59:59 PM", as all dates of a warranty. In the year 9999 it never ends. */
    expirationTimestamp: string;
    warrantyType: WarrantyType;
  };
  purchasedItem: {
    itemId: string;
    itemName: string;
    itemDescription: string;
    partNumber: string;
    itemImage: string;
  };
  customerVehicle?: {
    vehicleName?: string;
    vehicleAttributes?: { year?: string; make?: string; model?: string; engine?: string };
  };
  purchaseTransactionTimestamp: string;
  purchaseStoreId?: string;
  purchaseStoreTransactionId?: string;
}
