/** The `maxFontSizeMultiplier` of texts in places that can't grow with them, such as a header or a label. */
export const MAX_FONT_SCALE = 1.3;
