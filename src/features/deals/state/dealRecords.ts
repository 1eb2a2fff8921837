/** Parts that cost less together. */
export interface Deal {
  id: string;
  name: string;
  /** May begin with what all of it costs. */
  description?: string;
  expirationDate: string;
}

/** A part that can fill a slot. */
export interface DealSku {
  id: string;
  productId: string;
  productBrandName: string;
  originalPartType: string;
  productTotalPrice: number;
  /** What it costs in the deal: 0 when it has no price of its own there, and its full price when it is free. */
  discountPrice: number;
  productImageUrl: string;
  description: string;
  productPartNumber: string;
  /** Where on the vehicle it goes. */
  locationFilter?: string;
}

/** A slot of a deal: the parts that may fill it, the chosen one first. */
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
