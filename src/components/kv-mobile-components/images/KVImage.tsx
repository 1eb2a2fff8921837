import { useMemo } from 'react';
import type { ImageProps } from 'react-native';
import { getKnownCookies } from '@/core/cookies/cookies';
import { isRetailerHost } from '@/core/environment/hosts';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getAddress, PlaceholderImage } from './PlaceholderImage';

/**
 * What the back end wants to see with every request, for a picture's address. The customer's cookies go to the
 * retailer's own hosts alone. A picture of the app gets none.
 */
function getImageHeaders(address: string): Record<string, string> | undefined {
  if (!address || !ServiceModuleBridge.env) return undefined;
  // Android's pictures can't be asked for with other letters, such as the "é" in a vehicle's name.
  const cookies = isRetailerHost(address) ? getKnownCookies().replace(/[^ -~]/g, '') : '';
  return {
    'Content-Type': 'application/json;charset=UTF-8',
    Accept: 'application/json, text/plain',
    'X-Requested-By': ServiceModuleBridge.xRequestedBy,
    'User-Agent': ServiceModuleBridge.getUserAgent(),
    ...(cookies && { Cookie: cookies }),
  };
}

/** A picture of a product or of the shop's content, asked for as the app asks for everything else. */
export default function KVImage(props: ImageProps) {
  const address = getAddress(props.source);
  // Kept, because a phone asks anew for a picture whose headers change.
  const headers = useMemo(() => getImageHeaders(address), [address]);
  return <PlaceholderImage {...props} reportAs="ProductImageView" headers={headers} />;
}

/** A picture that anyone may fetch. */
export const KVSimpleImage = (props: ImageProps) => (
  <PlaceholderImage {...props} reportAs="KVSimpleImage" isNewForEachAddress />
);
