import type { ImageProps, ImageURISource } from 'react-native';
import { getAddress, PlaceholderImage } from './PlaceholderImage';
import { useImageHeaders } from './useImageHeaders';

/** A picture of a product or of the shop's content, asked for as the app asks for everything else. */
export default function KVImage({ source, ...others }: ImageProps) {
  const headers = useImageHeaders(getAddress(source));
  return (
    <PlaceholderImage
      {...others}
      reportAs="ProductImageView"
      source={headers ? { ...(source as ImageURISource), headers } : source}
    />
  );
}
