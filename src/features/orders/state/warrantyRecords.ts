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
    /** Months, such as "P24M". "P999M" is a lifetime warranty. */
    duration: string;
    /**
     * "3/5/2027 11:59:59 PM", the format of all warranty dates. The year 9999 means that the warranty never expires.
     */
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
