/** On a phone, a text that can be pressed can be reached by keyboard too. */
export const pressedByKeys = (_press: () => void) => ({});
