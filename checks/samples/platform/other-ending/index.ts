/**
 * Doesn't count as a twin, because the other ends in `.tsx`.
 */
export const greet = () => 'phone';
