/**
 * The lists exist at run time, and the union types are derived from them, so both stay in step.
 */
export const types = ['info', 'success', 'error', 'warning', 'high-alert', 'snack-bar'] as const;
export const positions = ['top', 'bottom'] as const;
/** In milliseconds. */
export const timeouts = { short: 4000, long: 8000 };

export type NotificationType = (typeof types)[number];
export type Position = (typeof positions)[number];
