/**
 * Exports `leave` too, which the `.web` twin doesn't have.
 */
export const greet = () => 'phone';
export const leave = () => {};
