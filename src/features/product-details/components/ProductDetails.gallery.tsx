import { Description } from './about/Description';
import { Prop65Warning } from './about/Prop65Warning';
import { Specifications } from './about/Specifications';
import { VideoThumbnail } from './media/thumbnails';
import { PriceIngredients } from './price/PriceIngredients';
import { ProductDetailsSkeletonLoader } from './ProductDetailsSkeletonLoader';

const long = 'Stops evenly and quietly, in town and down a long hill, with a full trailer as well. '.repeat(
  4,
);
const features = ['Slotted to keep noise down', 'Shims bonded on at the factory', 'New hardware in the box'];
const specifications = ['Brand', 'Position', 'Material', 'Wear sensor'].map((key) => ({
  key: `${key}:`,
  value: 'Ceramic',
}));

export default {
  'long description': <Description productDescription={long} productFeatures={features} />,
  'short description': (
    <Description productDescription="Stops evenly." productFeatures={features.slice(0, 1)} />
  ),
  'features alone': <Description productDescription="" productFeatures={features} />,
  specifications: <Specifications productSpecifications={specifications} />,
  'core charge': <PriceIngredients regularPrice="30" corePrice="12.5" />,
  'short warning': <Prop65Warning />,
  'long warning': <Prop65Warning specialMessage />,
  video: <VideoThumbnail width={230} height={230} />,
  'small video': <VideoThumbnail width={50} height={50} />,
  loading: <ProductDetailsSkeletonLoader />,
};
