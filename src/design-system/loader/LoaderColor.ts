/**
 * Limits a loader's colour to accent, primary or secondary.
 */
export type LoaderColor = 'accent' | 'primary' | 'secondary';
