/** The ways to get a part. `home` is standard delivery. */
export const deliveryTypes = { pickup: 108, sameDay: 106, nextDay: 107, home: 101 } as const;
export type DeliveryType = (typeof deliveryTypes)[keyof typeof deliveryTypes];

/** Every other type of the app is a kind of home delivery. */
export const toDeliveryType = (id: number): DeliveryType =>
  Object.values(deliveryTypes).find((type) => type === id) ?? deliveryTypes.home;
