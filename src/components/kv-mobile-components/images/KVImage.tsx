import { useMemo } from 'react';
import type { ImageProps } from 'react-native';
import { getImageHeaders } from './getImageHeaders';
import { getAddress, PlaceholderImage } from './PlaceholderImage';

/** A picture of a product or of the shop's content, asked for as the app asks for everything else. */
export default function KVImage(props: ImageProps) {
  const address = getAddress(props.source);
  // Kept, because a phone asks anew for a picture whose headers change.
  const headers = useMemo(() => getImageHeaders(address), [address]);
  return <PlaceholderImage {...props} reportAs="ProductImageView" headers={headers} />;
}
