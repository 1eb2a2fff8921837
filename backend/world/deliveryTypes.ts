/** Pickup at the store, delivery on the same day or on the next one, and the slow way. */
export const deliveryTypes = { pickup: 108, sameDay: 106, nextDay: 107, home: 101 } as const;
export type DeliveryType = (typeof deliveryTypes)[keyof typeof deliveryTypes];

/** All other ways that the app has a number for are kinds of home delivery. */
export const toDeliveryType = (id: number): DeliveryType =>
  Object.values(deliveryTypes).find((type) => type === id) ?? deliveryTypes.home;
