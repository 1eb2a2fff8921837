/*
 * Collects the picture URLs from the route and shows them in a gallery whose pages are zoomable
 * photos.
 */
import type { RouteProp } from '@react-navigation/native';
import { useMemo } from 'react';
import { getImageUrl } from '@/features/catalogue/api/productAddresses';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { Gallery } from './Gallery';
import { PhotoGalleryItem } from './gallery/PhotoGalleryItem';

export function PhotoPreviewScreen({ route }: { route: RouteProp<PreviewRoutes, 'PhotoPreviewScreen'> }) {
  const { product, imageUrls, selectedIndex = 0 } = route.params;
  // A product wins over `imageUrls` even if its image list is empty, since `??` only passes over
  // null and undefined. Without both, the gallery gets no pages.
  const pages = useMemo(
    () => product?.images.map((image) => getImageUrl(image)) ?? imageUrls ?? [],
    [product, imageUrls],
  );
  return (
    <Gallery
      pages={pages}
      // The page showed its videos or the view from all sides.
      selectedIndex={selectedIndex < pages.length ? selectedIndex : 0}
      captionText="Pinch or double tap to see more detail."
    >
      <PhotoGalleryItem />
    </Gallery>
  );
}
