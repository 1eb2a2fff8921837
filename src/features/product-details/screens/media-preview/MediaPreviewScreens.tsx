import type { RouteProp } from '@react-navigation/native';
import { type ReactElement, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { GalleryPager, type GalleryPagerHandle } from './gallery/GalleryPager';
import { PhotoGalleryItem } from './gallery/PhotoGalleryItem';
import { ThumbnailGallery } from './gallery/ThumbnailGallery';
import { VideoGalleryItem } from './gallery/VideoGalleryItem';

/** At least the height of the thumbnails. They move down by it while a photo is zoomed. */
const THUMBNAILS_HEIGHT = 160;

interface GalleryProps {
  pages: readonly string[];
  selectedIndex?: number;
  captionText: string;
  isVideo?: boolean;
  /** Renders each page. Its data comes from `GalleryContext`. */
  children: ReactElement;
}

/** Photos or videos, one per page, with thumbnails below. */
function Gallery({ pages, selectedIndex = 0, captionText, isVideo, children }: GalleryProps) {
  const pager = useRef<GalleryPagerHandle>(null);
  const [index, setIndex] = useState(selectedIndex);
  const [isZoomed, setIsZoomed] = useState(false);
  if (pages.length === 0) return null;
  return (
    <View style={styles.screen}>
      <GalleryPager
        ref={pager}
        data={pages}
        initialIndex={selectedIndex}
        onIndexChange={setIndex}
        onScaleValueChanged={setIsZoomed}
      >
        {children}
      </GalleryPager>
      <ThumbnailGallery
        data={pages}
        selectedIndex={index}
        onSelect={(next) => pager.current?.setPage(next)}
        captionText={captionText}
        translateValue={isZoomed ? THUMBNAILS_HEIGHT : 0}
        isVideo={isVideo}
      />
    </View>
  );
}

export function PhotoPreviewScreen({ route }: { route: RouteProp<PreviewRoutes, 'PhotoPreviewScreen'> }) {
  const { product, imageUrls, selectedIndex = 0 } = route.params;
  const pages = useMemo(
    () => product?.images.map((image) => getImageUrl(image)) ?? imageUrls ?? [],
    [product, imageUrls],
  );
  return (
    <Gallery
      pages={pages}
      // The carousel may have shown the videos or the 360° view, which aren't photos.
      selectedIndex={selectedIndex < pages.length ? selectedIndex : 0}
      captionText="Pinch or double tap to see more detail."
    >
      <PhotoGalleryItem />
    </Gallery>
  );
}

export const VideoPreviewScreen = ({ route }: { route: RouteProp<PreviewRoutes, 'VideoPreviewScreen'> }) => (
  <Gallery
    isVideo
    pages={route.params.product?.videos.flatMap(({ id }) => id ?? []) ?? []}
    captionText="Tap to play video"
  >
    <VideoGalleryItem />
  </Gallery>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
});
