/** A phone moves its keyboard's focus from radio to radio itself. */
export const arrowKeys = {};
