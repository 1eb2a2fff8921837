import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { MOST_GROWTH } from '@/design-system/text/growth';

/** How wide a letter is, as a part of its height. */
const LETTER_WIDTH = 0.53;

/**
 * Lets a prompt of one line grow only as far as all of it is still seen. What is as wide as its room takes `onLayout`,
 * the text the growth as `maxFontSizeMultiplier`.
 */
export function useFittingGrowth(text: string, fontSize: number) {
  const [width, setWidth] = useState<number>();
  const growth = width === undefined ? MOST_GROWTH : width / (text.length * fontSize * LETTER_WIDTH);
  return {
    growth: Math.max(1, growth),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
  };
}
