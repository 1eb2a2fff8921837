/** A set of parts that costs less together. */
export interface Deal {
  id: string;
  name: string;
  /** May begin with the price of the whole deal, such as "$49.99 for an oil change". */
  description?: string;
  expirationDate: string;
}

/** A part that fits into a slot of a deal. */
export interface DealSku {
  id: string;
  productId: string;
  productBrandName: string;
  originalPartType: string;
  productTotalPrice: number;
  /**
   * The price in the deal. 0 means that the deal has no price for this part. The full price means that the part is
   * free.
   */
  discountPrice: number;
  productImageUrl: string;
  description: string;
  productPartNumber: string;
  /** The position on the vehicle, such as "Front Left". */
  locationFilter?: string;
}

/** A slot of a deal. `skus` are the parts that fit into it, the selected one first. */
export interface DealConstraint {
  id: string;
  skus: string[];
  minQty: number;
}

export type FilledConstraint = DealConstraint & { selectedSku: DealSku };

export interface DealDetails {
  deals: Record<string, { id: string; constraints: unknown[]; description: string }>;
  constraints: Record<string, DealConstraint>;
}
