/** A purchase as payment processors know it. Months and days of the week count from 0, as in all ids so far. */
export const createOrderId = (now = new Date()): string =>
  `AN_${now.getFullYear()}${now.getMonth()}${now.getDay()}_${now.getTime()}`;
