import type { ImageProps } from 'react-native';
import { PlaceholderImage } from './PlaceholderImage';

/** A picture that anyone may fetch. */
export const KVSimpleImage = (props: ImageProps) => (
  <PlaceholderImage {...props} reportAs="KVSimpleImage" isNewForEachAddress />
);
