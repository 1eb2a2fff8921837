import type { ProductDetails } from './productDetailsRecords';
import type { ThreeSixtyImage } from './use360InventoryQuery';

/** Whatever there is to see of a part, or the photos of a review. */
export interface Preview {
  product?: Pick<ProductDetails, 'name' | 'images' | 'videos'>;
  threeSixtyImage?: ThreeSixtyImage;
}

/** The tabs of the preview. Each finds what the navigator was opened with, unless it has its own. */
export type PreviewRoutes = {
  PhotoPreviewScreen: Preview & { imageUrls?: string[]; selectedIndex?: number };
  VideoPreviewScreen: Preview;
  ThreeSixtyImageScreen: Preview;
};
