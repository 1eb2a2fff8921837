/** Pickup at the store, delivery on the same day or on the next one, and the slow way. */
export const deliveryTypes = { pickup: 108, sameDay: 106, nextDay: 107, home: 101 } as const;
export type DeliveryType = (typeof deliveryTypes)[keyof typeof deliveryTypes];
