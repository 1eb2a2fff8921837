import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** The data of a page, which comes from the pager. */
interface GalleryPage {
  /** The offset of the row of pages. A drag on a page changes it. */
  translateX: SharedValue<number>;
  /** The index of the visible page. */
  currentIndex: SharedValue<number>;
  /** The URL of the photo or the video. */
  item: string;
  index: number;
  isShown: boolean;
  length: number;
  width: number;
  height: number;
  emptySpaceWidth: number;
  doubleTapScale: number;
  maxScale: number;
  /** Called when a photo is zoomed in, and when it is back to its normal size. */
  onScaleValueChanged?: (isZoomed: boolean) => void;
}

export const GalleryContext = createContext<GalleryPage | null>(null);

export function useGalleryPage(): GalleryPage {
  const page = useContext(GalleryContext);
  if (!page) throw new Error('A gallery item stands inside a GalleryPager.');
  return page;
}
