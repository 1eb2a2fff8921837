import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { MAX_FONT_SCALE } from '@/design-system/text/fontScale';

/** How wide a letter is, as a part of its height. */
const LETTER_WIDTH = 0.53;

/**
 * Lets a prompt of one line grow only as far as all of it is still seen. What is as wide as its room takes `onLayout`,
 * the text the growth as `maxFontSizeMultiplier`.
 */
export function useFittingFontScale(text: string, fontSize: number) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState<number>();
  const growth =
    width === undefined ? MAX_FONT_SCALE : width / ((text.length || 1) * fontSize * LETTER_WIDTH);
  return {
    growth: Math.max(1, growth),
    // Letters of the usual size needn't be drawn twice.
    onLayout:
      fontScale > 1 ? ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width) : undefined,
  };
}
