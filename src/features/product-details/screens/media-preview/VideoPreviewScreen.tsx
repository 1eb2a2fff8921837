/*
 * Shows the videos of a product as gallery pages with a play button.
 */
import type { RouteProp } from '@react-navigation/native';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { Gallery } from './Gallery';
import { VideoGalleryItem } from './gallery/VideoGalleryItem';

/**
 * `flatMap` leaves out videos without an id, and a missing product gives no pages.
 */
export const VideoPreviewScreen = ({ route }: { route: RouteProp<PreviewRoutes, 'VideoPreviewScreen'> }) => (
  <Gallery
    isVideo
    pages={route.params.product?.videos.flatMap(({ id }) => id ?? []) ?? []}
    captionText="Tap to play video"
  >
    <VideoGalleryItem />
  </Gallery>
);
