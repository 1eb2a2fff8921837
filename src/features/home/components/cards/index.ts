export { FeaturedCategories } from './FeaturedCategories';
export { LabeledIconList } from './LabeledIconList';
export { StoreCard } from './StoreCard';
export { TargeterCarousel } from './TargeterCarousel';
export { TargeterImage } from './TargeterImage';
export { VehicleCard } from './VehicleCard';
