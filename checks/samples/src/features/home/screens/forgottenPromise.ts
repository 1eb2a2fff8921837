/**
 * Breaks `no-floating-promises`, because `leave` neither awaits nor handles the promise.
 */
const save = async () => {};

export const leave = () => {
  save();
};
