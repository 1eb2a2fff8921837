import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** What the pager tells each of its pages. */
interface GalleryPage {
  /** How far the row of pages has moved. The page under the finger moves it. */
  translateX: SharedValue<number>;
  /** The page that is shown. */
  currentIndex: SharedValue<number>;
  /** The address of the photo or of the video. */
  item: string;
  index: number;
  isShown: boolean;
  length: number;
  width: number;
  height: number;
  emptySpaceWidth: number;
  doubleTapScale: number;
  maxScale: number;
  /** Told when a photo is enlarged, and when it's back to its size. */
  onScaleValueChanged?: (isScaled: boolean) => void;
}

export const GalleryContext = createContext<GalleryPage | null>(null);

export function useGalleryPage(): GalleryPage {
  const page = useContext(GalleryContext);
  if (!page) throw new Error('A gallery item stands inside a GalleryPager.');
  return page;
}
