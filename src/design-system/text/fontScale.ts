/** How much texts grow at most, as `maxFontSizeMultiplier`, in a place that can't grow with them: a header, a label. */
export const MAX_FONT_SCALE = 1.3;
