import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { MAX_FONT_SCALE } from '@/design-system/text/fontScale';

/** The average width of a letter, relative to the font size. */
const LETTER_WIDTH = 0.53;

/**
 * Limits the font scale of a one-line text so that it isn't cut off. Pass `onLayout` to the view that has the
 * available width, and the scale to the text as `maxFontSizeMultiplier`.
 */
export function useFittingFontScale(text: string, fontSize: number) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState<number>();
  const maxFontScale =
    width === undefined ? MAX_FONT_SCALE : width / ((text.length || 1) * fontSize * LETTER_WIDTH);
  return {
    maxFontScale: Math.max(1, maxFontScale),
    // At the default font size, measuring would only cause a second render.
    onLayout:
      fontScale > 1 ? ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width) : undefined,
  };
}
