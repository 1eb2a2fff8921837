import { useMemo } from 'react';
import type { ImageProps, ImageURISource } from 'react-native';
import { getImageHeaders } from './getImageHeaders';
import { getAddress, PlaceholderImage } from './PlaceholderImage';

/** A picture of a product or of the shop's content, asked for as the app asks for everything else. */
export default function KVImage({ source, ...others }: ImageProps) {
  const address = getAddress(source);
  // Kept, because a phone asks anew for a picture whose headers change.
  const headers = useMemo(() => getImageHeaders(address), [address]);
  return (
    <PlaceholderImage
      {...others}
      reportAs="ProductImageView"
      source={headers ? { ...(source as ImageURISource), headers } : source}
    />
  );
}
