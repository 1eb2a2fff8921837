import type { ProductDetails } from './productDetailsRecords';
import type { ThreeSixtyImage } from './use360InventoryQuery';

/** What the preview shows of a part. Empty for the photos of a review. */
export interface Preview {
  product?: Pick<ProductDetails, 'name' | 'images' | 'videos'>;
  threeSixtyImage?: ThreeSixtyImage;
}

/** The tabs of the preview. A tab without its own parameters gets those of the navigator. */
export type PreviewRoutes = {
  PhotoPreviewScreen: Preview & { imageUrls?: string[]; selectedIndex?: number };
  VideoPreviewScreen: Preview;
  ThreeSixtyImageScreen: Preview;
};
